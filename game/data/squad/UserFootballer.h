#pragma once

#include "game/data/squad/FootballerCard.h"

#include <cstdint>
#include <optional>
#include <string>

// One footballer card owned by the player.
struct UserFootballer : CachObject {
	std::int64_t id = 0; // of this copy, given by the server
	std::int64_t userId = 0;
	std::int64_t footballerCardId = 0; // its FootballerCard
	std::int64_t maxLevel = 0;         // its current cap
	std::int64_t level = 0;
	std::int64_t levelExp = 0;    // experience within the current level
	std::int64_t totalExp = 0;    // experience gained in all
	std::int32_t evolveTimes = 0; // awakenings done, 0 to 2
	std::string status;           // "ACTIVATE" in the starting line-up, "NORMAL" in reserve
	bool lockStatus = false;      // the player keeps it from being fed, sold or traded
	std::int32_t teamIndex = 0;   // place in the line-up from 0, the goalkeeper first
	std::int64_t currentAgility = 0;
	std::int64_t currentStrength = 0;
	std::int64_t currentTechnique = 0;
	std::int64_t currentDefense = 0;
	std::int64_t currentFighting = 0;
	std::int64_t currentPhysicalPower = 0;
	std::int64_t fightCapacity = 0;     // strength as one number, worked out by the server
	std::int32_t currentTrainPoint = 0; // training potential already spent
	std::int64_t equipUniformId = 0;    // the worn UserEquipment, 0 for none
	std::int64_t equipShoeId = 0;
	std::int64_t equipAccessoryId = 0;
	std::int64_t skillOneLevel = 0;
	std::int64_t skillTwoLevel = 0;
	std::int32_t additionalTrainPoint = 0; // training potential added to the card's own
	bool foreignAid = false;               // on loan: never sold, traded or trained
	std::int64_t equipAgility = 0;         // what the worn equipment adds
	std::int64_t equipStrength = 0;
	std::int64_t equipTechnique = 0;
	std::int64_t equipDefense = 0;
	std::int64_t equipFighting = 0;
	std::int64_t equipPhysicalPower = 0;
	FIELDS_APART(UserFootballer)
	SIGNED(id, userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes, status, lockStatus,
		teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense, currentFighting,
		currentPhysicalPower, currentTrainPoint, equipUniformId, equipShoeId, equipAccessoryId, skillOneLevel,
		skillTwoLevel, additionalTrainPoint, foreignAid, equipAgility, equipStrength, equipTechnique, equipDefense,
		equipFighting, equipPhysicalPower)

	// The card, attached where it is needed. Most of what follows relies on it.
	std::optional<FootballerCard> footballerCard;

	bool isMaxLevel() const { return maxLevel == level; }
	bool isActive() const { return status == "ACTIVATE"; }
	bool canEvolve() const { return isMaxLevel() && evolveTimes < footballerCard->maxEvolve; }
	std::int64_t nextMaxLevel() const;
	std::int64_t getSkillLevelByIndex(int index) const;
	std::string getNickname() const;

	// What the next awakening adds; `awakeN` is the divisor that the game data names.
	std::int64_t getEvolveAgility(std::int64_t awakeN) const;
	std::int64_t getEvolveStrength(std::int64_t awakeN) const;
	std::int64_t getEvolveTechnique(std::int64_t awakeN) const;
	std::int64_t getEvolveDefense(std::int64_t awakeN) const;
	std::int64_t getEvolveFighting(std::int64_t awakeN) const;
	std::int64_t getEvolvePhysicalPower(std::int64_t awakeN) const;
	std::int64_t getEvolveAbility(std::int64_t awakeN) const; // the six, weighted by position

private:
	std::int64_t evolveGain(std::int64_t base, std::int64_t growth, std::int64_t awakeN) const;
};
