#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A level of the club's business.
struct Business : CachObject {
	std::int32_t level = 0;
	std::int32_t needCoin = 0; // for the next level
	double commissionBenefitRate = 0;
	std::int32_t activityCount = 0; // fan activities a day
	std::string nextActivityDesc;   // message key
	std::int32_t taskLimit = 0;     // sponsors' tasks a day
	FIELDS(Business, level, needCoin, commissionBenefitRate, activityCount, nextActivityDesc, taskLimit)
	ALL_SIGNED()
};
