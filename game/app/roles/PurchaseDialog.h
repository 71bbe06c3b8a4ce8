#pragma once

#include "engine/core/Handler.h"

#include <cstdint>

struct UserArenaWithRank;

// "popBuyView": buys several of one thing for cash. Whoever opens it says what; `bought` is called after a purchase.
class PurchaseDialog {
public:
	virtual ~PurchaseDialog() = default;
	virtual void preinit4BuyProp(std::int64_t propId) = 0;
	virtual void preinit4BuyTollgateChance(std::int64_t tollgateId, engine::Handler<> bought) = 0;
	virtual void preinit4BuyTrainChance(engine::Handler<> bought) = 0;
	virtual void preinit4BuyArenaChance(
		const UserArenaWithRank& userArena, engine::Handler<const UserArenaWithRank&> bought) = 0;
	virtual void preinit4BuyConsortiumTaskTimes(engine::Handler<> bought) = 0;
};
