#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// How much a goalkeeper of a quality counts in the strength of a team.
struct FightCapacityAmend : CachObject {
	std::string qualityType;
	double k = 0;
	FIELDS(FightCapacityAmend, qualityType, k)
	ALL_SIGNED()
};
