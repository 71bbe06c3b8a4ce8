#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The reward of a box for daily tasks.
struct DailyTaskReward : CachObject {
	std::int32_t dailyRewardIndex = 0; // the box, 1 to 11
	std::int64_t rewardId = 0;
	FIELDS(DailyTaskReward, dailyRewardIndex, rewardId)
	ALL_SIGNED()
};
