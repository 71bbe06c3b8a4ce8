#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// The goalkeeper factor of one quality.
struct FightCapacityAmend : CachObject {
	std::string qualityType; // card quality
	double k = 0;            // factor applied to a goalkeeper's fight capacity in the squad total
	FIELDS(FightCapacityAmend, qualityType, k)
	ALL_SIGNED()
};
