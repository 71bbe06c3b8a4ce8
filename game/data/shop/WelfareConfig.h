#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One welfare reward, unlocked by the total number of fund purchases.
struct WelfareConfig : CachObject {
	std::int64_t id = 0;
	std::int32_t buyCount = 0;
	std::int32_t vipLevel = 0;
	std::int64_t rewardId = 0; // the reward (Reward table)
	FIELDS(WelfareConfig, id, buyCount, vipLevel, rewardId)
	ALL_SIGNED()
};
