#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The player's state of one achievement.
struct UserAchievement : CachObject {
	std::int64_t id = 0;            // row id given by the server
	std::int64_t achievementId = 0; // the achievement (configuration table Achievement)
	std::int64_t finished = 0;      // progress value, shown against the achievement's target
	std::string status;             // "DOING" (in progress)
	FIELDS(UserAchievement, id, achievementId, finished, status)
	ALL_SIGNED()
};
