#pragma once

#include "game/data/rules/Abilities.h"

#include <vector>

// Raises a piece of equipment to a higher level. Its sale price stays the same.
inline void raise(UserEquipment& piece, const EquipmentLevelAttribute& reached) {
	piece.currentLevel = std::int32_t(reached.level);
	for (const Ability& ability : ABILITIES) piece.*ability.equipment = reached.*ability.equipmentLevel;
}

// Brings the footballer's abilities in line with the pieces he wears.
inline void dress(UserFootballer& footballer, const std::vector<UserEquipment>& worn) {
	for (const Ability& ability : ABILITIES) {
		std::int64_t adds = 0;
		for (const UserEquipment& piece : worn) adds += piece.*ability.equipment;
		footballer.*ability.current += adds - footballer.*ability.worn;
		footballer.*ability.worn = adds;
	}
}
