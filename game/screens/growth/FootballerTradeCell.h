#pragma once

#include "game/data/squad/UserFootballer4Trade.h"
#include "game/screens/growth/TickableCard.h"

// A footballer who can be traded away.
class FootballerTradeCell : public TickableCard {
public:
	void show(const UserFootballer4Trade& footballer);

	Handlers<std::int64_t> selectHandler; // with his id

private:
	BIND(FootballerTradeCell, yuanfenObject)
	HANDLERS(FootballerTradeCell, clickSelect)

	void clickSelect() { selectHandler(id); }

	Ref<Node> yuanfenObject; // he belongs to the bond of an active stone
};
