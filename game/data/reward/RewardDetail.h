#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One item of a reward package.
struct RewardDetail : CachObject {
	std::int64_t id = 0;       // item identifier
	std::string itemName;      // display name of the item
	std::int64_t rewardId = 0; // the package (Reward.id)
	std::int64_t linkId = 0;   // what the kind names (see the kinds table)
	std::int32_t percent = 0;
	std::int32_t amount = 0; // how many units of the kind are granted
	std::string type;        // the kind
	FIELDS(RewardDetail, id, itemName, rewardId, linkId, percent, amount, type)
	ALL_SIGNED()
};
