#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// What a re-roll offers; the player accepts or refuses it.
struct UserRollRecord {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t userFootballerId = 0;
	std::int32_t agility = 0;
	std::int32_t strength = 0;
	std::int32_t technique = 0;
	std::int32_t defense = 0;
	std::int32_t fighting = 0;
	std::int32_t physicalPower = 0;
	FIELDS(UserRollRecord, id, userId, userFootballerId, agility, strength, technique, defense, fighting, physicalPower)
};
