#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The values of one piece at one strengthening level.
struct EquipmentLevelAttribute : CachObject {
	std::int64_t id = 0;
	std::int64_t equipId = 0;       // the piece (Equipment id)
	std::int64_t level = 0;         // strengthening level
	std::int64_t physicalPower = 0; // physical power the piece gives at this level
	std::int64_t strength = 0;      // strength at this level
	std::int64_t defense = 0;       // defence at this level
	std::int64_t agility = 0;       // agility at this level
	std::int64_t technique = 0;     // technique at this level
	std::int64_t fighting = 0;      // fighting at this level
	std::int64_t upgradeGold = 0;   // gold that strengthening a piece to this level costs
	std::int64_t sellPrice = 0;     // stored only
	FIELDS(EquipmentLevelAttribute, id, equipId, level, physicalPower, strength, defense, agility, technique, fighting,
		upgradeGold, sellPrice)
	ALL_SIGNED()
};
