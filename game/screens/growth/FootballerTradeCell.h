#pragma once

#include "game/data/squad/UserFootballer4Trade.h"
#include "game/screens/growth/TickableCard.h"

// A footballer who can be traded away.
class FootballerTradeCell : public TickableCard {
public:
	void initCell(); // shows `userFootballer`

	UserFootballer4Trade* userFootballer = nullptr; // a row of the list that made the cell
	Handlers<FootballerTradeCell&> selectHandler;

private:
	BIND(FootballerTradeCell, yuanfenObject)
	HANDLERS(FootballerTradeCell, clickSelect)

	void clickSelect() { selectHandler(*this); }

	Ref<Node> yuanfenObject; // he belongs to the bond of an active stone
};
