#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One step of the online-time reward ladder.
struct UserOnlineReward : CachObject {
	std::int64_t id = 0;          // step id given by the server
	std::int64_t targetIndex = 0; // position of the step in the ladder
	std::int32_t target = 0;      // minutes of play needed
	std::int64_t rewardId = 0;    // reward of the step (configuration table Reward)
	bool finished = false;        // the countdown of the step has ended
	bool received = false;        // the reward has been received
	FIELDS(UserOnlineReward, id, targetIndex, target, rewardId, finished, received)
	ALL_SIGNED()
};
