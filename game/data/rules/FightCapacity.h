#pragma once

#include "engine/core/Numbers.h"
#include "game/data/squad/FightCapacityPositionRate.h"
#include "game/data/squad/FootballerCard.h"
#include "game/data/squad/UserFootballer.h"

#include <cstdint>
#include <string>

// The strength of a footballer as one number: his abilities weighted by his position.
struct Abilities {
	double agility = 0, strength = 0, technique = 0, defense = 0, fighting = 0, physicalPower = 0;
};

inline Abilities operator+(const Abilities& one, const Abilities& other) {
	return {one.agility + other.agility, one.strength + other.strength, one.technique + other.technique,
		one.defense + other.defense, one.fighting + other.fighting, one.physicalPower + other.physicalPower};
}

inline std::int64_t fightCapacity(const FightCapacityPositionRate& rate, const Abilities& abilities) {
	return engine::roundNearest<std::int64_t>(rate.agilityRate * abilities.agility +
		rate.strengthRate * abilities.strength + rate.techniqueRate * abilities.technique +
		rate.defenseRate * abilities.defense + rate.fightingRate * abilities.fighting +
		rate.physicalPowerRate * abilities.physicalPower);
}

// For a player in that position; 0 if the tables don't know it.
std::int64_t fightCapacity(const std::string& position, const Abilities& abilities);

// What one footballer adds to the team's total: a goalkeeper counts with the factor of his card's quality.
inline std::int32_t teamShare(const std::string& position, std::int64_t capacity, double goalkeeperFactor) {
	return engine::roundNearest<std::int32_t>(
		static_cast<double>(capacity) * (position == "GK" ? goalkeeperFactor : 1));
}

template <class Owned>
Abilities abilitiesOf(const Owned& footballer) {
	return {double(footballer.currentAgility), double(footballer.currentStrength), double(footballer.currentTechnique),
		double(footballer.currentDefense), double(footballer.currentFighting), double(footballer.currentPhysicalPower)};
}

// At level 1.
inline Abilities abilitiesOf(const FootballerCard& card) {
	return {double(card.baseAgility), double(card.baseStrength), double(card.baseTechnique), double(card.baseDefense),
		double(card.baseFighting), double(card.basePhysicalPower)};
}
