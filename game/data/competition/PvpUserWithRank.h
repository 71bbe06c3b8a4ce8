#pragma once

#include "game/data/competition/UserRank.h"

#include <cstdint>
#include <string>

// A team in a ranking list or a ranking opponent.
struct PvpUserWithRank : UserRank {
	std::int32_t level = 0;              // team level
	std::int64_t totalFightCapacity = 0; // team power
	std::string teamName;
	std::string icon;             // team badge sprite name
	std::string iconBg;           // team badge background sprite name
	std::int32_t formationId = 0; // the team's formation (configuration table Formation)
	FIELDS_OVER(UserRank, PvpUserWithRank, level, totalFightCapacity, teamName, icon, iconBg, formationId)
	SIGNED(id, userId, winCount, lostCount, grade, firstRise, secondRise, thirdRise, lastdayGrade, rewardReceive, level,
		totalFightCapacity, teamName, icon, iconBg, formationId)
};
