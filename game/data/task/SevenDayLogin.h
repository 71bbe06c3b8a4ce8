#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The reward of one day of the seven-day login series.
struct SevenDayLogin : CachObject {
	std::int32_t loginDays = 0; // day of the series
	std::int64_t rewardId = 0;  // the reward (Reward table) of that day
	FIELDS(SevenDayLogin, loginDays, rewardId)
	ALL_SIGNED()
};
