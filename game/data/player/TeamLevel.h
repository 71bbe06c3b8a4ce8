#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One level of the user's team.
struct TeamLevel : CachObject {
	std::int32_t level = 0;                // team level
	std::int64_t expBegin = 0;             // total team experience at which this level begins
	std::int64_t expEnd = 0;               // total team experience at which this level ends
	std::int64_t exp = 0;                  // experience needed within this level
	std::int32_t businessLevel = 0;        // stored only
	std::int32_t packageLimit = 0;         // stored only
	std::int32_t friendLimit = 0;          // most friends at this level
	std::int32_t skillLevelLimit = 0;      // highest level that footballer skills may reach at this team level
	std::int32_t footballerLevelLimit = 0; // highest level that footballers may reach at this team level
	FIELDS(TeamLevel, level, expBegin, expEnd, exp, businessLevel, packageLimit, friendLimit, skillLevelLimit,
		footballerLevelLimit)
	ALL_SIGNED()
};
