#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The roll rule of one card quality.
struct RollCost : CachObject {
	std::int64_t id = 0;
	std::string cardQuality;   // the card quality ("RED"
	std::int32_t willCost = 0; // will spent on one roll
	float conditionLv1 = 0;    // progress (rolled points / cap) at which level 1 is reached
	float conditionLv2 = 0;    // progress at which level 2 is reached
	float conditionLv3 = 0;    // progress at which level 3 is reached
	FIELDS(RollCost, id, cardQuality, willCost, conditionLv1, conditionLv2, conditionLv3)
	ALL_SIGNED()
};
