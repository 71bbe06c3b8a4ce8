#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>

// The player's progress on one goal of an activity.
struct UserActivityDetails : CachObject {
	std::int64_t id = 0; // row id given by the server
	std::int64_t activityId = 0;
	std::int64_t activityDetailsId = 0; // the goal (configuration table ActivityDetails)
	std::int64_t rewardId = 0;          // reward of the goal (configuration table Reward)
	bool finished = false;              // the goal is reached
	bool received = false;              // its reward has been received
	std::int64_t target = 0;            // the goal's target value
	std::int64_t currentProgress = 0;   // progress toward target
	engine::DateTime finishDateTime;    // when the goal was reached
	FIELDS(UserActivityDetails, id, activityId, activityDetailsId, rewardId, finished, received, target,
		currentProgress, finishDateTime)
	ALL_SIGNED()
};
