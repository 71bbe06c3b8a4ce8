#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One business level.
struct Business : CachObject {
	std::int32_t level = 0;    // business level
	std::int32_t needCoin = 0; // game coins needed to raise the business level from this level
	double commissionBenefitRate = 0;
	std::int32_t activityCount = 0;
	std::string nextActivityDesc; // message key of the text about the next level's activities
	std::int32_t taskLimit = 0;   // consortium tasks that can be taken per day, before extra times bought
	FIELDS(Business, level, needCoin, commissionBenefitRate, activityCount, nextActivityDesc, taskLimit)
	ALL_SIGNED()
};
