#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Tells of a reward item with random fragments of which quality they are.
struct RewardDetailsRandom : CachObject {
	std::int64_t id = 0;
	std::int64_t rewardDetailsId = 0; // the RewardDetail
	std::string type;                 // a RewardDetailsRandomType
	FIELDS(RewardDetailsRandom, id, rewardDetailsId, type)
	ALL_SIGNED()

	std::string getSpallQualityByType() const;
};
