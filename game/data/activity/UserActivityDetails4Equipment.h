#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The sign-in record of one equipment sign-in activity.
struct UserActivityDetails4Equipment : CachObject {
	std::int64_t activityId = 0;
	std::string signInfo; // one character per day since the activity's start
	FIELDS(UserActivityDetails4Equipment, activityId, signInfo)
	ALL_SIGNED()
};
