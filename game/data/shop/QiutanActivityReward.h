#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One good of the scout shop in the current scout activity.
struct QiutanActivityReward : CachObject {
	std::int64_t id = 0;               // row id given by the server
	std::int64_t qiutanActivityId = 0; // the scout activity
	std::int64_t qiutanRewardId = 0;   // the good
	bool buyed = false;                // already bought
	FIELDS(QiutanActivityReward, id, qiutanActivityId, qiutanRewardId, buyed)
	ALL_SIGNED()
};
