#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The versions of the server data sets in the database.
struct GameDataVersion : CachObject {
	std::int64_t dataVersion = 0;     // version of the configuration data
	std::int64_t rewardVersion = 0;   // version of the reward tables
	std::int64_t activityVersion = 0; // version of the activity tables
	std::int64_t newsVersion = 0;
	FIELDS(GameDataVersion, dataVersion, rewardVersion, activityVersion, newsVersion)
	UNSTORED(checkSum)
	UNSIGNED()
};
