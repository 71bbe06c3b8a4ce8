#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One grade of the ranking match.
struct RankGrade : CachObject {
	std::int64_t id = 0;
	std::int32_t rankLevel = 0; // the grade number (the player's grade in the ranking match)
	std::string rankName;       // message key of the grade name (localizedRankName)
	std::int64_t winRewardId = 0;
	FIELDS(RankGrade, id, rankLevel, rankName, winRewardId)
	ALL_SIGNED()
};
