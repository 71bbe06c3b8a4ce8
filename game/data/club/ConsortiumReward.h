#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a sponsor gives each day.
struct ConsortiumReward : CachObject {
	std::int64_t id = 0;
	std::string consortiumId;         // a number
	std::int32_t consortiumCount = 0; // for clubs with that many sponsors
	std::int64_t rewardId = 0;
	FIELDS(ConsortiumReward, id, consortiumId, consortiumCount, rewardId)
	ALL_SIGNED()
};
