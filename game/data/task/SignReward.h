#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One sign-in reward of a sign-in calendar.
struct SignReward : CachObject {
	std::int64_t id = 0;
	std::int32_t target = 0;   // number of sign-ins at which the reward is due
	std::int64_t rewardId = 0; // the reward (Reward table)
	std::string typeName;      // which calendar the row belongs to
	FIELDS(SignReward, id, target, rewardId, typeName)
	ALL_SIGNED()
};
