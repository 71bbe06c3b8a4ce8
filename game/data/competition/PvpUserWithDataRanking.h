#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// : one line of the statistics ranking.
struct PvpUserWithDataRanking {
	std::int64_t userId = 0;
	std::int32_t level = 0;
	std::int64_t totalFightCapacity = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int32_t formationId = 0;
	std::int32_t grade = 0;
	std::string dataRankingType;      // "FIGHT_CAPACITY" or "USER_LEVEL" (the two lists of the statistics ranking)
	std::int64_t ranking = 0;         // current place
	std::int64_t lastRanking = 0;     // previous place
	std::int64_t bestRanking = 0;     // best place reached
	std::int64_t statisticsValue = 0; // the ranked value (power or level)
	FIELDS(PvpUserWithDataRanking, userId, level, totalFightCapacity, teamName, icon, iconBg, formationId, grade,
		dataRankingType, ranking, lastRanking, bestRanking, statisticsValue)
};
