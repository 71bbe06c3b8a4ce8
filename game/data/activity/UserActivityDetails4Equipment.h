#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The days of an activity on which the player has signed in.
struct UserActivityDetails4Equipment : CachObject {
	std::int64_t activityId = 0;
	std::string signInfo; // "1101000": a character for each day
	FIELDS(UserActivityDetails4Equipment, activityId, signInfo)
	ALL_SIGNED()

	int signMax() const; // most days in a row
};
