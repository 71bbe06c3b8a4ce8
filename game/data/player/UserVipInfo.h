#pragma once

#include "game/data/player/VipConfig.h"

#include <cstdint>

// A VIP level with what the player has of it.
struct UserVipInfo : VipConfig {
	std::int64_t id = 0;     // of the player's UserVipRecord, 0 where the level isn't reached
	bool lockReward = false; // not reached
	bool buyReward = false;  // its package was bought
	FIELDS_OVER(VipConfig, UserVipInfo, id, lockReward, buyReward)
};
