#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// How the player stands in the arena: five rounds in a group, then everybody against everybody.
struct UserArena : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t winCount = 0;
	std::int64_t lostCount = 0;
	// The rounds won.
	bool groupOnePass = false;
	bool groupTwoPass = false;
	bool groupThreePass = false;
	bool groupFourPass = false;
	bool groupFivePass = false;
	std::int64_t integral = 0; // points
	std::string createTime;
	std::string groupMatchIds;
	std::string groupRefreshTime;
	std::int32_t challengeTimes = 0; // matches today
	std::int32_t challengeBuyTimes = 0;
	FIELDS(UserArena, id, userId, winCount, lostCount, groupOnePass, groupTwoPass, groupThreePass, groupFourPass,
		groupFivePass, integral, createTime, groupMatchIds, groupRefreshTime, challengeTimes, challengeBuyTimes)
	ALL_SIGNED()

	bool isInGroupMatch() const { return !groupFivePass; }
};
