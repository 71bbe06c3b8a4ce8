#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The reward of one of the first seven days.
struct SevenDayLogin : CachObject {
	std::int32_t loginDays = 0; // which day
	std::int64_t rewardId = 0;
	FIELDS(SevenDayLogin, loginDays, rewardId)
	ALL_SIGNED()
};
