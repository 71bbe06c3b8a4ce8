#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// How much each attribute counts in the strength of a footballer of a position.
struct FightCapacityPositionRate : CachObject {
	std::string position;
	double strengthRate = 0;
	double defenseRate = 0;
	double agilityRate = 0;
	double techniqueRate = 0;
	double fightingRate = 0;
	double physicalPowerRate = 0;
	FIELDS(FightCapacityPositionRate, position, strengthRate, defenseRate, agilityRate, techniqueRate, fightingRate,
		physicalPowerRate)
	ALL_SIGNED()
};
