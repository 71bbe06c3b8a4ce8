#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A level of the club's fans.
struct FanLevel : CachObject {
	std::int32_t level = 0;
	double extraGoldRate = 0; // more coins and experience from matches
	double extraExpRate = 0;
	std::string desc; // message keys
	std::string nextDesc;
	std::int32_t expBegin = 0; // fans at its beginning and its end
	std::int32_t expEnd = 0;
	std::int32_t exp = 0;
	FIELDS(FanLevel, level, extraGoldRate, extraExpRate, desc, nextDesc, expBegin, expEnd, exp)
	ALL_SIGNED()
};
