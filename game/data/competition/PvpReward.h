#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Each maps a grade or a range of places of one mode to a reward package.
struct PvpReward : CachObject {
	std::int64_t id = 0;
	std::string type;           // the mode
	std::int64_t rewardId = 0;  // the reward package (Reward.id)
	std::int64_t beginRank = 0; // first grade or place covered
	std::int64_t endRank = 0;   // last grade or place covered
	FIELDS(PvpReward, id, type, rewardId, beginRank, endRank)
	ALL_SIGNED()
};
