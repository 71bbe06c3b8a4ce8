#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Cash that can be bought with money.
struct Recharge : CachObject {
	std::int64_t id = 0;
	std::int32_t price = 0;         // in hundredths
	std::int32_t amount = 0;        // of cash
	std::int32_t firstTimeGift = 0; // extra for the first purchase of this package
	std::int32_t normalGift = 0;    // extra for every other
	std::string desc;
	std::string productId; // in the phone's store
	FIELDS(Recharge, id, price, amount, firstTimeGift, normalGift, desc, productId)
	ALL_SIGNED()
};
