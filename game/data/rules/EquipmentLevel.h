#pragma once

#include "game/data/rules/Abilities.h"

// What a piece of equipment is at a higher level. Its price in a sale stays.
inline void raise(UserEquipment& piece, const EquipmentLevelAttribute& reached) {
	piece.currentLevel = std::int32_t(reached.level);
	for (const Ability& ability : ABILITIES) piece.*ability.equipment = reached.*ability.equipmentLevel;
}
