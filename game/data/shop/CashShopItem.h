#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One article of the cash shop: a prop or a footballer, with its price rule and purchase limit.
struct CashShopItem : CachObject {
	std::int64_t id = 0;
	std::int64_t linkId = 0;
	std::string type;              // "PROP" or "FOOTBALLER"
	std::int32_t defaultPrice = 0; // unit price when priceChange is false
	bool priceChange = false;      // true
	std::string costType;          // currency
	std::string limitBuyType;      // purchase limit
	std::int32_t limitBuyCount = 0;
	FIELDS(CashShopItem, id, linkId, type, defaultPrice, priceChange, costType, limitBuyType, limitBuyCount)
	ALL_SIGNED()
};
