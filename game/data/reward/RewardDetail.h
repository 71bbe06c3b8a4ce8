#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/reward/RewardType.h"

#include <cstdint>
#include <string>

// One item of a reward package.
struct RewardDetail : CachObject {
	std::int64_t id = 0;
	std::string itemName;      // as shown
	std::int64_t rewardId = 0; // the package
	std::int64_t linkId = 0;   // which card, prop and so on
	std::int32_t percent = 0;  // the chance to get it; 0 and 100 are certain
	std::int32_t amount = 0;
	std::string type; // a RewardType
	FIELDS_APART(RewardDetail)
	ALL_SIGNED()

	bool isLuck() const { return percent > 0 && percent < 100; }
	bool isCashReward() const { return type == RewardType::CASH_COIN; }
	bool isGoldReward() const { return type == RewardType::COIN; }
	bool isHonorPointReward() const { return type == RewardType::HONOR_POINT; }
	bool isFootballerReward() const { return type == RewardType::FOOTBALLER; }
	bool isWillReward() const { return type == RewardType::WILL; }
};
