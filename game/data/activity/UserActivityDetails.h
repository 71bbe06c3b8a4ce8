#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>

// The player's progress in a step of an activity.
struct UserActivityDetails : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int64_t activityDetailsId = 0;
	std::int64_t rewardId = 0;
	bool finished = false; // can be received
	bool received = false;
	std::int64_t target = 0;
	std::int64_t currentProgress = 0;
	engine::DateTime finishDateTime; // when the target was reached
	FIELDS(UserActivityDetails, id, activityId, activityDetailsId, rewardId, finished, received, target,
		currentProgress, finishDateTime)
	ALL_SIGNED()
};
