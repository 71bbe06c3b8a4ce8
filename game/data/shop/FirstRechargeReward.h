#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The reward granted once for the player's first recharge.
struct FirstRechargeReward : CachObject {
	std::int64_t id = 0;
	std::string name;
	std::int64_t rewardId = 0; // the reward (Reward table) that is granted
	FIELDS(FirstRechargeReward, id, name, rewardId)
	ALL_SIGNED()
};
