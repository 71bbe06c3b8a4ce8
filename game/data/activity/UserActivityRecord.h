#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One activity that has been opened for the player.
struct UserActivityRecord : CachObject {
	std::int64_t activityId = 0; // the activity (configuration table Activity)
	FIELDS(UserActivityRecord, activityId)
	ALL_SIGNED()
};
