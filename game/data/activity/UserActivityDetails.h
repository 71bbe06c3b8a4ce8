#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>

// How far the player is with a step of an activity.
struct UserActivityDetails : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int64_t activityDetailsId = 0;
	std::int64_t rewardId = 0;
	bool finished = false; // can be received
	bool received = false;
	std::int64_t target = 0;
	std::int64_t currentProgress = 0;
	engine::DateTime finishDateTime; // when it was reached
	FIELDS(UserActivityDetails, id, activityId, activityDetailsId, rewardId, finished, received, target,
		currentProgress, finishDateTime)
	ALL_SIGNED()
};
