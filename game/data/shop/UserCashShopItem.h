#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// How often the player has bought an article of the cash shop.
struct UserCashShopItem : CachObject {
	std::int64_t id = 0;
	std::int64_t cashShopItemId = 0;
	std::int32_t todayAmount = 0;
	std::int32_t totalAmount = 0;
	FIELDS(UserCashShopItem, id, cashShopItemId, todayAmount, totalAmount)
	ALL_SIGNED()
};
