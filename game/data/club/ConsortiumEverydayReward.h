#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// Which ConsortiumReward a club with `consortiumCount` sponsors gets today.
struct ConsortiumEverydayReward : CachObject {
	std::int64_t id = 0;
	std::int32_t consortiumCount = 0;
	std::int64_t consortiumRewardId = 0;
	FIELDS(ConsortiumEverydayReward, id, consortiumCount, consortiumRewardId)
	ALL_SIGNED()
};
