#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One cash package that can be bought with real money.
struct Recharge : CachObject {
	std::int64_t id = 0;
	std::int32_t price = 0;         // price in hundredths of the display currency unit (shown divided by 100)
	std::int32_t amount = 0;        // cash coins credited
	std::int32_t firstTimeGift = 0; // bonus of a first purchase of this package
	std::int32_t normalGift = 0;    // extra cash shown for a package that was bought before ("recharge.extra")
	std::string desc;               // description, handed to the payment channel with a purchase of the package
	std::string productId;          // the store's product identifier of the package
	FIELDS(Recharge, id, price, amount, firstTimeGift, normalGift, desc, productId)
	ALL_SIGNED()
};
