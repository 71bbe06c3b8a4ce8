#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The amount counted for one day of a daily activity (the daily recharge activity).
struct UserActivityDetails4Daily : CachObject {
	std::int64_t id = 0; // row id given by the server
	std::int64_t activityId = 0;
	std::string dateStr;     // the day, written "yyyy-MM-dd"
	std::int64_t amount = 0; // amount counted on that day
	FIELDS(UserActivityDetails4Daily, id, activityId, dateStr, amount)
	ALL_SIGNED()
};
