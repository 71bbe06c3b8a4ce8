#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// What a piece of equipment adds to its wearer at one level.
struct EquipmentLevelAttribute : CachObject {
	std::int64_t id = 0;
	std::int64_t equipId = 0;
	std::int64_t level = 0;
	std::int64_t physicalPower = 0;
	std::int64_t strength = 0;
	std::int64_t defense = 0;
	std::int64_t agility = 0;
	std::int64_t technique = 0;
	std::int64_t fighting = 0;
	std::int64_t upgradeGold = 0; // to reach this level
	std::int64_t sellPrice = 0;   // unused
	FIELDS(EquipmentLevelAttribute, id, equipId, level, physicalPower, strength, defense, agility, technique, fighting,
		upgradeGold, sellPrice)
	ALL_SIGNED()
};
