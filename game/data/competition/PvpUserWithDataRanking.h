#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// A place in the ranking by strength or by level.
struct PvpUserWithDataRanking {
	std::int64_t userId = 0;
	std::int32_t level = 0;
	std::int64_t totalFightCapacity = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int32_t formationId = 0;
	std::int32_t grade = 0;
	std::string dataRankingType; // "FIGHT_CAPACITY" or "USER_LEVEL"
	std::int64_t ranking = 0;
	std::int64_t lastRanking = 0; // 0 for none
	std::int64_t bestRanking = 0;
	std::int64_t statisticsValue = 0; // the strength or the level
	FIELDS(PvpUserWithDataRanking, userId, level, totalFightCapacity, teamName, icon, iconBg, formationId, grade,
		dataRankingType, ranking, lastRanking, bestRanking, statisticsValue)
};
