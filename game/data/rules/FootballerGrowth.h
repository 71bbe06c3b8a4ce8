#pragma once

#include "game/data/rules/FightCapacity.h"
#include "game/data/squad/LevelUpExp.h"

#include <cstdint>
#include <optional>

struct UserFootballerWithCard;

// What experience makes of a footballer: shown before he gets it, and done when he does.
struct FootballerGrowth {
	static constexpr std::int64_t TWICE = 2; // coins for each point of experience

	LevelUpExp reached;             // the level, at most his ceiling
	bool reachesCeiling = false;    // no more experience would count
	std::int64_t exp = 0;           // that counts: up to where the ceiling's level begins
	std::int64_t totalExp = 0;      // from his first level on, with it
	Abilities gains;                // of all the levels gone up
	std::int64_t fightCapacity = 0; // gained

	std::int64_t levelExp() const { return totalExp - reached.lowExp; } // within the level reached
	std::int64_t coins() const { return exp * TWICE; }
};

// None where the tables don't know his level.
std::optional<FootballerGrowth> growthBy(
	const UserFootballerWithCard& footballer, std::int64_t exp, std::int64_t ceiling);
// With as much of it as leads him to where that level begins.
std::optional<FootballerGrowth> growthTo(const UserFootballerWithCard& footballer, std::int64_t level);

// What so many more levels add to his abilities.
Abilities gainsOfLevels(const UserFootballerWithCard& footballer, std::int64_t levels);

// The highest level that a team of that level allows its footballers.
std::int64_t footballerLevelLimit(std::int32_t teamLevel);
// And the highest one that he can reach there before he is awakened again.
std::int64_t levelCeiling(const UserFootballerWithCard& footballer, std::int32_t teamLevel);
