#pragma once

#include "game/data/squad/UserFootballer4Sell.h"
#include "game/screens/growth/FootballerRow.h"

// A row of the selling screen; a tap ticks it, another one takes the tick away.
class SellFootballerCell : public FootballerRow {
public:
	void initCell(); // shows `userFootballer`

	UserFootballer4Sell* userFootballer = nullptr; // a row of the list that made the cell
	Handlers<SellFootballerCell&> selectHandler;

private:
	BIND(SellFootballerCell, priceLabel, selectedObject)
	HANDLERS(SellFootballerCell, clickSelected)

	void clickSelected() { selectHandler(*this); }

	Ref<Label> priceLabel;
	Ref<Node> selectedObject;
};
