#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A box for signing in on a number of days in a row.
struct UserWeekSignReward : CachObject {
	std::int64_t id = 0;
	std::int32_t target = 0; // days
	bool finished = false;   // can be received
	bool received = false;
	std::int64_t rewardId = 0;
	FIELDS(UserWeekSignReward, id, target, finished, received, rewardId)
	ALL_SIGNED()
};
