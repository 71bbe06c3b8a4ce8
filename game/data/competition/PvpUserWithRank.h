#pragma once

#include "game/data/competition/UserRank.h"

#include <cstdint>
#include <string>

// Another team in the ranking matches.
struct PvpUserWithRank : UserRank {
	std::int32_t level = 0;
	std::int64_t totalFightCapacity = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int32_t formationId = 0;
	FIELDS_OVER(UserRank, PvpUserWithRank, level, totalFightCapacity, teamName, icon, iconBg, formationId)
	SIGNED(id, userId, winCount, lostCount, grade, firstRise, secondRise, thirdRise, lastdayGrade, rewardReceive, level,
		totalFightCapacity, teamName, icon, iconBg, formationId)
};
