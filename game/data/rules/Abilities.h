#pragma once

#include "game/data/equipment/EquipmentLevelAttribute.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/growth/RollLimit.h"
#include "game/data/growth/UserRoll.h"
#include "game/data/growth/UserRollRecord.h"
#include "game/data/squad/UserFootballer.h"

#include <algorithm>
#include <array>
#include <cstdint>
#include <string>

// One of the six abilities, and where each record keeps it.
struct Ability {
	const char* type; // as requests, tables and sprites name it
	std::int64_t UserFootballer::*current;
	std::int64_t UserFootballer::*worn; // the part of it that comes from equipment
	std::int64_t UserEquipment::*equipment;
	std::int64_t EquipmentLevelAttribute::*equipmentLevel;
	std::int64_t FootballerCard::*base;
	std::int64_t FootballerCard::*levelUp;
	std::int32_t UserRoll::*rolled;
	std::int32_t UserRollRecord::*rollChange;
	std::int32_t RollLimit::*rollLimit;
	std::int64_t (UserFootballer::*awakening)(std::int64_t) const; // what the next awakening adds
};

inline constexpr std::array<Ability, 6> ABILITIES{{
	{"PHYSICALPOWER", &UserFootballer::currentPhysicalPower, &UserFootballer::equipPhysicalPower,
		&UserEquipment::physicalPower, &EquipmentLevelAttribute::physicalPower, &FootballerCard::basePhysicalPower,
		&FootballerCard::physicalPowerLevelUp, &UserRoll::physicalPower, &UserRollRecord::physicalPower,
		&RollLimit::physicalPowerMax, &UserFootballer::getEvolvePhysicalPower},
	{"STRENGTH", &UserFootballer::currentStrength, &UserFootballer::equipStrength, &UserEquipment::strength,
		&EquipmentLevelAttribute::strength, &FootballerCard::baseStrength, &FootballerCard::strengthLevelUp,
		&UserRoll::strength, &UserRollRecord::strength, &RollLimit::strengthMax, &UserFootballer::getEvolveStrength},
	{"DEFENSE", &UserFootballer::currentDefense, &UserFootballer::equipDefense, &UserEquipment::defense,
		&EquipmentLevelAttribute::defense, &FootballerCard::baseDefense, &FootballerCard::defenseLevelUp,
		&UserRoll::defense, &UserRollRecord::defense, &RollLimit::defenseMax, &UserFootballer::getEvolveDefense},
	{"AGILITY", &UserFootballer::currentAgility, &UserFootballer::equipAgility, &UserEquipment::agility,
		&EquipmentLevelAttribute::agility, &FootballerCard::baseAgility, &FootballerCard::agilityLevelUp,
		&UserRoll::agility, &UserRollRecord::agility, &RollLimit::agilityMax, &UserFootballer::getEvolveAgility},
	{"TECHNIQUE", &UserFootballer::currentTechnique, &UserFootballer::equipTechnique, &UserEquipment::technique,
		&EquipmentLevelAttribute::technique, &FootballerCard::baseTechnique, &FootballerCard::techniqueLevelUp,
		&UserRoll::technique, &UserRollRecord::technique, &RollLimit::techniqueMax,
		&UserFootballer::getEvolveTechnique},
	{"FIGHTING", &UserFootballer::currentFighting, &UserFootballer::equipFighting, &UserEquipment::fighting,
		&EquipmentLevelAttribute::fighting, &FootballerCard::baseFighting, &FootballerCard::fightingLevelUp,
		&UserRoll::fighting, &UserRollRecord::fighting, &RollLimit::fightingMax, &UserFootballer::getEvolveFighting},
}};

// Null for an unknown one.
inline const Ability* abilityOf(const std::string& type) {
	const auto found = std::ranges::find(ABILITIES, type, &Ability::type);
	return found == ABILITIES.end() ? nullptr : &*found;
}
