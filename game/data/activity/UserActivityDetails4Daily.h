#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What the player has done in an activity on one day.
struct UserActivityDetails4Daily : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::string dateStr; // "2026-03-05"
	std::int64_t amount = 0;
	FIELDS(UserActivityDetails4Daily, id, activityId, dateStr, amount)
	ALL_SIGNED()
};
