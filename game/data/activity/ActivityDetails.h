#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One step of an activity: a target and the reward for reaching it.
struct ActivityDetails : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int64_t target = 0;    // amount to reach for this step
	std::int64_t rewardId = 0;  // the reward (Reward table)
	std::int32_t cashPrice = 0; // cash price of the step's reward
	FIELDS(ActivityDetails, id, activityId, target, rewardId, cashPrice)
	ALL_SIGNED()
};
