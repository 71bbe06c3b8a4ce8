#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A step of an activity: a target and its reward.
struct ActivityDetails : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int64_t target = 0;
	std::int64_t rewardId = 0;
	std::int32_t cashPrice = 0; // 0 if the reward is free
	FIELDS(ActivityDetails, id, activityId, target, rewardId, cashPrice)
	ALL_SIGNED()
};
