#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One reward that a consortium can hand out.
struct ConsortiumReward : CachObject {
	std::int64_t id = 0;
	std::string consortiumId;
	std::int32_t consortiumCount = 0; // number of consortiums for which the reward applies
	std::int64_t rewardId = 0;        // the reward (Reward table)
	FIELDS(ConsortiumReward, id, consortiumId, consortiumCount, rewardId)
	ALL_SIGNED()
};
