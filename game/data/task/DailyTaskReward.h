#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The reward of one step of the daily-task reward track.
struct DailyTaskReward : CachObject {
	std::int32_t dailyRewardIndex = 0; // position of the step on the track
	std::int64_t rewardId = 0;         // the reward (Reward table) of the step
	FIELDS(DailyTaskReward, dailyRewardIndex, rewardId)
	ALL_SIGNED()
};
