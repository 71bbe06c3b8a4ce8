#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a re-roll costs for cards of a quality, and how far the attributes must be for each roll level.
struct RollCost : CachObject {
	std::int64_t id = 0;
	std::string cardQuality;
	std::int32_t willCost = 0;
	// As a fraction of the limit; 0 if there is no such level.
	float conditionLv1 = 0;
	float conditionLv2 = 0;
	float conditionLv3 = 0;
	FIELDS(RollCost, id, cardQuality, willCost, conditionLv1, conditionLv2, conditionLv3)
	ALL_SIGNED()
};
