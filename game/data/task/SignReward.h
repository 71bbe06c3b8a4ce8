#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A reward for having signed in `target` times.
struct SignReward : CachObject {
	std::int64_t id = 0;
	std::int32_t target = 0;
	std::int64_t rewardId = 0;
	std::string typeName; // which calendar
	FIELDS(SignReward, id, target, rewardId, typeName)
	ALL_SIGNED()
};
