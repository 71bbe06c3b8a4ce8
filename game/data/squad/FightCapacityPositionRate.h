#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// The attribute weights of one position.
struct FightCapacityPositionRate : CachObject {
	std::string position;         // "FW", "MF", "DF" or "GK"
	double strengthRate = 0;      // weight of strength
	double defenseRate = 0;       // weight of defence
	double agilityRate = 0;       // weight of agility
	double techniqueRate = 0;     // weight of technique
	double fightingRate = 0;      // weight of fighting
	double physicalPowerRate = 0; // weight of physical power
	FIELDS(FightCapacityPositionRate, position, strengthRate, defenseRate, agilityRate, techniqueRate, fightingRate,
		physicalPowerRate)
	ALL_SIGNED()
};
