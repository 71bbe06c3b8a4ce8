#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// What re-rolls have given to one owned footballer; its current attributes include it.
struct UserRoll : CachObject {
	std::int64_t id = 0;
	std::int64_t userFootballerId = 0;
	std::int32_t agility = 0;
	std::int32_t strength = 0;
	std::int32_t technique = 0;
	std::int32_t defense = 0;
	std::int32_t fighting = 0;
	std::int32_t physicalPower = 0;
	std::int32_t agilityLevel = 0;
	std::int32_t strengthLevel = 0;
	std::int32_t techniqueLevel = 0;
	std::int32_t defenseLevel = 0;
	std::int32_t fightingLevel = 0;
	std::int32_t physicalPowerLevel = 0;
	FIELDS(UserRoll, id, userFootballerId, agility, strength, technique, defense, fighting, physicalPower, agilityLevel,
		strengthLevel, techniqueLevel, defenseLevel, fightingLevel, physicalPowerLevel)
	ALL_SIGNED()
};
