#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A VIP level that the player has reached.
struct UserVipRecord : CachObject {
	std::int64_t id = 0;
	std::int32_t vipLevel = 0;
	bool buyReward = false; // its package was bought
	FIELDS(UserVipRecord, id, vipLevel, buyReward)
	ALL_SIGNED()
};
