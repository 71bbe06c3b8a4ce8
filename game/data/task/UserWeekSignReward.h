#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One box of the weekly sign-in ladder.
struct UserWeekSignReward : CachObject {
	std::int64_t id = 0;       // box id given by the server
	std::int32_t target = 0;   // consecutive sign-in days needed
	bool finished = false;     // the target is reached
	bool received = false;     // the box reward has been received
	std::int64_t rewardId = 0; // reward of the box (configuration table Reward)
	FIELDS(UserWeekSignReward, id, target, finished, received, rewardId)
	ALL_SIGNED()
};
