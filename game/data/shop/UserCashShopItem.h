#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// How often the player bought one cash-shop item.
struct UserCashShopItem : CachObject {
	std::int64_t id = 0;
	std::int64_t cashShopItemId = 0;
	std::int32_t todayAmount = 0; // bought today
	std::int32_t totalAmount = 0; // bought in all
	FIELDS(UserCashShopItem, id, cashShopItemId, todayAmount, totalAmount)
	SIGNED(id, cashShopItemId, todayAmount, totalAmount)
};
