#pragma once

#include "game/data/squad/UserFootballer4Sell.h"
#include "game/screens/growth/FootballerRow.h"

// A row of the selling screen; a tap ticks it, another unticks it.
class SellFootballerCell : public FootballerRow {
public:
	void show(const UserFootballer4Sell& footballer);

	Handlers<std::int64_t> selectHandler; // with his id

private:
	BIND(SellFootballerCell, priceLabel, selectedObject)
	HANDLERS(SellFootballerCell, clickSelected)

	void clickSelected() { selectHandler(id); }

	std::int64_t id = 0;
	Ref<Label> priceLabel;
	Ref<Node> selectedObject;
};
