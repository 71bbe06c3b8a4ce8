#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One footballer card owned by the player.
struct UserFootballer : CachObject {
	std::int64_t id = 0;               // the owned copy's id, assigned by the server
	std::int64_t userId = 0;           // owner's user id (the current user)
	std::int64_t footballerCardId = 0; // id of the card in the configuration table FootballerCard
	std::int64_t maxLevel = 0;         // current level cap
	std::int64_t level = 0;            // current level
	std::int64_t levelExp = 0;         // experience within the current level
	std::int64_t totalExp = 0;         // experience gained in all
	std::int32_t evolveTimes = 0;      // number of awakenings done
	std::string status;                // "ACTIVATE"
	bool lockStatus = false;           // locked by the player
	std::int32_t teamIndex = 0;        // place in the starting lineup, counted from 0
	std::int64_t currentAgility = 0;
	std::int64_t currentStrength = 0;
	std::int64_t currentTechnique = 0;
	std::int64_t currentDefense = 0;
	std::int64_t currentFighting = 0;
	std::int64_t currentPhysicalPower = 0;
	std::int64_t fightCapacity = 0;        // fight capacity (overall strength rating) as sent by the server
	std::int32_t currentTrainPoint = 0;    // training potential already spent
	std::int64_t equipUniformId = 0;       // id of the equipped uniform, 0 when none
	std::int64_t equipShoeId = 0;          // id of the equipped shoes, 0 when none
	std::int64_t equipAccessoryId = 0;     // id of the equipped accessory, 0 when none
	std::int64_t skillOneLevel = 0;        // level of the card's first skill
	std::int64_t skillTwoLevel = 0;        // level of the card's second skill
	std::int32_t additionalTrainPoint = 0; // training potential added to the card's own
	bool foreignAid = false;               // a loaned footballer (foreign aid)
	std::int64_t equipAgility = 0;         // agility added by the worn equipment
	std::int64_t equipStrength = 0;        // strength added by the worn equipment
	std::int64_t equipTechnique = 0;       // technique added by the worn equipment
	std::int64_t equipDefense = 0;         // defense added by the worn equipment
	std::int64_t equipFighting = 0;        // fighting added by the worn equipment
	std::int64_t equipPhysicalPower = 0;   // physical power added by the worn equipment
	FIELDS(UserFootballer, id, userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes, status,
		lockStatus, teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense, currentFighting,
		currentPhysicalPower, fightCapacity, currentTrainPoint, equipUniformId, equipShoeId, equipAccessoryId,
		skillOneLevel, skillTwoLevel, additionalTrainPoint, foreignAid, equipAgility, equipStrength, equipTechnique,
		equipDefense, equipFighting, equipPhysicalPower)
	SIGNED(id, userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes, status, lockStatus,
		teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense, currentFighting,
		currentPhysicalPower, currentTrainPoint, equipUniformId, equipShoeId, equipAccessoryId, skillOneLevel,
		skillTwoLevel, additionalTrainPoint, foreignAid, equipAgility, equipStrength, equipTechnique, equipDefense,
		equipFighting, equipPhysicalPower)
};
