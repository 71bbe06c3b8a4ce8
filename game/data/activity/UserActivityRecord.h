#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// An activity that the player has looked at.
struct UserActivityRecord : CachObject {
	std::int64_t activityId = 0;
	FIELDS(UserActivityRecord, activityId)
	ALL_SIGNED()
};
