#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Each qualifies one reward item of kind "POSITION_QUALITY_RANDOM_SPALL": it says of which quality the random spall is.
struct RewardDetailsRandom : CachObject {
	std::int64_t id = 0;
	std::int64_t rewardDetailsId = 0; // the item (RewardDetail.id) that the row qualifies
	std::string type;                 // one of the RewardDetailsRandomType values
	FIELDS(RewardDetailsRandom, id, rewardDetailsId, type)
	ALL_SIGNED()
};
