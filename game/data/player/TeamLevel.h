#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A level of the player's team, and what it allows.
struct TeamLevel : CachObject {
	std::int32_t level = 0;
	std::int64_t expBegin = 0;      // total experience when this level begins
	std::int64_t expEnd = 0;        // and when it ends
	std::int64_t exp = 0;           // the difference
	std::int32_t businessLevel = 0; // unused, like the next
	std::int32_t packageLimit = 0;
	std::int32_t friendLimit = 0;          // most friends
	std::int32_t skillLevelLimit = 0;      // highest level of skills
	std::int32_t footballerLevelLimit = 0; // highest level of footballers
	FIELDS(TeamLevel, level, expBegin, expEnd, exp, businessLevel, packageLimit, friendLimit, skillLevelLimit,
		footballerLevelLimit)
	ALL_SIGNED()
};
