#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The player's arena state.
struct UserArena : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t winCount = 0;   // arena wins
	std::int64_t lostCount = 0;  // arena losses
	bool groupOnePass = false;   // group round 1 passed
	bool groupTwoPass = false;   // group round 2 passed
	bool groupThreePass = false; // group round 3 passed
	bool groupFourPass = false;  // group round 4 passed
	bool groupFivePass = false;  // group round 5 passed
	std::int64_t integral = 0;   // arena points
	std::string createTime;
	std::string groupMatchIds;
	std::string groupRefreshTime;
	std::int32_t challengeTimes = 0;    // arena challenges used today
	std::int32_t challengeBuyTimes = 0; // arena challenges bought today
	FIELDS(UserArena, id, userId, winCount, lostCount, groupOnePass, groupTwoPass, groupThreePass, groupFourPass,
		groupFivePass, integral, createTime, groupMatchIds, groupRefreshTime, challengeTimes, challengeBuyTimes)
	ALL_SIGNED()
};
