#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A grade of the ranking matches.
struct RankGrade : CachObject {
	std::int64_t id = 0;
	std::int32_t rankLevel = 0; // the grade
	std::string rankName;       // message key
	std::int64_t winRewardId = 0;
	FIELDS(RankGrade, id, rankLevel, rankName, winRewardId)
	ALL_SIGNED()

	std::string localizedRankName() const { return localized(rankName); }
};
