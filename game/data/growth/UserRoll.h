#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The re-roll bonuses of one owned footballer.
struct UserRoll : CachObject {
	std::int64_t id = 0;               // the row's id, assigned by the server
	std::int64_t userFootballerId = 0; // the owned footballer
	std::int32_t agility = 0;          // agility gained by re-rolling
	std::int32_t strength = 0;         // strength gained likewise
	std::int32_t technique = 0;        // technique gained likewise
	std::int32_t defense = 0;          // defense gained likewise
	std::int32_t fighting = 0;         // fighting gained likewise
	std::int32_t physicalPower = 0;    // physical power gained likewise
	std::int32_t agilityLevel = 0;
	std::int32_t strengthLevel = 0;
	std::int32_t techniqueLevel = 0;
	std::int32_t defenseLevel = 0;
	std::int32_t fightingLevel = 0;
	std::int32_t physicalPowerLevel = 0;
	FIELDS(UserRoll, id, userFootballerId, agility, strength, technique, defense, fighting, physicalPower, agilityLevel,
		strengthLevel, techniqueLevel, defenseLevel, fightingLevel, physicalPowerLevel)
	SIGNED(id, userFootballerId, agility, strength, technique, defense, fighting, physicalPower, agilityLevel,
		strengthLevel, techniqueLevel, defenseLevel, fightingLevel, physicalPowerLevel)
};
