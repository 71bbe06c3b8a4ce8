#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a player gets for buying cash for the first time.
struct FirstRechargeReward : CachObject {
	std::int64_t id = 0;
	std::string name;
	std::int64_t rewardId = 0;
	FIELDS(FirstRechargeReward, id, name, rewardId)
	ALL_SIGNED()
};
