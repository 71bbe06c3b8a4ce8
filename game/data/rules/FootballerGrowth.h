#pragma once

#include "game/data/rules/FightCapacity.h"
#include "game/data/squad/LevelUpExp.h"

#include <cstdint>
#include <optional>

struct UserFootballerWithCard;

// What experience does for a footballer: shown before he gets it, and applied when he does.
struct FootballerGrowth {
	static constexpr std::int64_t TWICE = 2; // coins for each point of experience

	LevelUpExp reached;             // the level, at most his ceiling
	bool reachesCeiling = false;    // any more experience would be lost
	std::int64_t exp = 0;           // the part that counts: up to where the ceiling's level begins
	std::int64_t totalExp = 0;      // since his first level, this part included
	Abilities gains;                // from all the levels gained
	std::int64_t fightCapacity = 0; // gained

	std::int64_t levelExp() const { return totalExp - reached.lowExp; } // within the level reached
	std::int64_t coins() const { return exp * TWICE; }
};

// None if the tables don't know his level.
std::optional<FootballerGrowth> growthBy(
	const UserFootballerWithCard& footballer, std::int64_t exp, std::int64_t ceiling);
// With just enough experience to reach `level`.
std::optional<FootballerGrowth> growthTo(const UserFootballerWithCard& footballer, std::int64_t level);

// What that many more levels add to his abilities.
Abilities gainsOfLevels(const UserFootballerWithCard& footballer, std::int64_t levels);

// The highest level that a team of that level allows its footballers.
std::int64_t footballerLevelLimit(std::int32_t teamLevel);
// The highest level that he can reach in such a team before his next awakening.
std::int64_t levelCeiling(const UserFootballerWithCard& footballer, std::int32_t teamLevel);
