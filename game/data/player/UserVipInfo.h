#pragma once

#include "game/data/player/VipConfig.h"

#include <cstdint>

// A VIP level of the configuration joined with the player's record of it.
struct UserVipInfo : VipConfig {
	std::int64_t id = 0;     // id of the player's UserVipRecord of this level
	bool lockReward = false; // true when the player has no record of this level (level not reached)
	bool buyReward = false;  // true when the record exists and its reward was bought
	FIELDS_OVER(VipConfig, UserVipInfo, id, lockReward, buyReward)
};
