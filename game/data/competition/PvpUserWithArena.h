#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Another team in the arena.
struct PvpUserWithArena : CachObject {
	std::int64_t userId = 0;
	std::int32_t level = 0;
	std::int64_t totalFightCapacity = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int64_t rankWinCount = 0;
	std::int64_t rankLostCount = 0;
	std::int32_t formationId = 0;
	std::int32_t grade = 0;
	std::int64_t arenaWinCount = 0;
	std::int64_t arenaLostCount = 0;
	std::int64_t arenaRanking = 0;
	std::int64_t integral = 0; // points in the arena
	FIELDS(PvpUserWithArena, userId, level, totalFightCapacity, teamName, icon, iconBg, rankWinCount, rankLostCount,
		formationId, grade, arenaWinCount, arenaLostCount, arenaRanking, integral)
	SIGNED(userId, level, totalFightCapacity, teamName, grade, icon, iconBg, rankWinCount, rankLostCount, formationId,
		grade, arenaWinCount, arenaLostCount, arenaRanking, integral)
};
