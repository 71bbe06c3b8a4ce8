#pragma once

#include "game/data/player/VipConfig.h"

#include <cstdint>

// A VIP level together with the player's record of it.
struct UserVipInfo : VipConfig {
	std::int64_t id = 0;     // of the player's UserVipRecord, 0 if the level isn't reached
	bool lockReward = false; // not reached
	bool buyReward = false;  // its package was bought
	FIELDS_OVER(VipConfig, UserVipInfo, id, lockReward, buyReward)
};
