#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The versions of the server's tables that this database holds. Tables with another version on the server are reloaded.
struct GameDataVersion : CachObject {
	std::int64_t dataVersion = 0; // of the configuration
	std::int64_t rewardVersion = 0;
	std::int64_t activityVersion = 0;
	std::int64_t newsVersion = 0;
	FIELDS(GameDataVersion, dataVersion, rewardVersion, activityVersion, newsVersion)
	UNSTORED(checkSum)
	UNSIGNED()
};
