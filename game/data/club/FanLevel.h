#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One fan level.
struct FanLevel : CachObject {
	std::int32_t level = 0;    // fan level
	double extraGoldRate = 0;  // extra coin rate of the level
	double extraExpRate = 0;   // extra experience rate of the level
	std::string desc;          // message key of the level's description
	std::string nextDesc;      // message key of the next level's description
	std::int32_t expBegin = 0; // fan experience at which the level begins
	std::int32_t expEnd = 0;   // fan experience at which the level ends
	std::int32_t exp = 0;      // experience of the level
	FIELDS(FanLevel, level, extraGoldRate, extraExpRate, desc, nextDesc, expBegin, expEnd, exp)
	ALL_SIGNED()
};
