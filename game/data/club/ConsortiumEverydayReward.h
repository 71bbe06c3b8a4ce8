#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// Links a number of consortium members to one consortium reward.
struct ConsortiumEverydayReward : CachObject {
	std::int64_t id = 0;              // row id given by the server
	std::int32_t consortiumCount = 0; // the count for which the reward applies
	std::int64_t consortiumRewardId = 0;
	FIELDS(ConsortiumEverydayReward, id, consortiumCount, consortiumRewardId)
	ALL_SIGNED()
};
