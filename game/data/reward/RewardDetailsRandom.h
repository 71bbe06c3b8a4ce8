#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The quality of the fragments in a reward item that brings random ones.
struct RewardDetailsRandom : CachObject {
	std::int64_t id = 0;
	std::int64_t rewardDetailsId = 0; // the RewardDetail
	std::string type;                 // a RewardDetailsRandomType
	FIELDS(RewardDetailsRandom, id, rewardDetailsId, type)
	ALL_SIGNED()

	std::string getSpallQualityByType() const;
};
