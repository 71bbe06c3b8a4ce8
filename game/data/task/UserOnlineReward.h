#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A present for staying in the game for a while.
struct UserOnlineReward : CachObject {
	std::int64_t id = 0;
	std::int64_t targetIndex = 0; // its place among them
	std::int32_t target = 0;      // minutes
	std::int64_t rewardId = 0;
	bool finished = false; // the time is up
	bool received = false;
	FIELDS(UserOnlineReward, id, targetIndex, target, rewardId, finished, received)
	ALL_SIGNED()
};
