#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An owned footballer joined with its card.
struct UserFootballerWithCard : CachObject {
	std::int64_t ufbId = 0; // the owned footballer's id (UserFootballer)
	std::int64_t userId = 0;
	std::int64_t footballerCardId = 0;
	std::int64_t maxLevel = 0;
	std::int64_t level = 0;
	std::int64_t levelExp = 0;
	std::int64_t totalExp = 0;
	std::int32_t evolveTimes = 0;
	std::string status;
	std::string createTime;
	bool lockStatus = false;
	std::int32_t teamIndex = 0;
	std::int64_t currentAgility = 0;
	std::int64_t currentStrength = 0;
	std::int64_t currentTechnique = 0;
	std::int64_t currentDefense = 0;
	std::int64_t currentFighting = 0;
	std::int64_t currentPhysicalPower = 0;
	std::int64_t fightCapacity = 0;
	std::int64_t equipUniformId = 0;
	std::int64_t equipShoeId = 0;
	std::int64_t equipAccessoryId = 0;
	std::int64_t skillOneLevel = 0;
	std::int64_t skillTwoLevel = 0;
	std::string name;     // card
	std::string position; // card
	std::string cardType;
	std::string qualityType;               // card
	std::int64_t awakenBeforeLevel = 0;    // card
	std::int64_t awakenLevelOne = 0;       // card
	std::int64_t awakenLevelTwo = 0;       // card
	std::int64_t baseExp = 0;              // card
	std::int64_t baseAgility = 0;          // card
	std::int64_t baseStrength = 0;         // card
	std::int64_t baseTechnique = 0;        // card
	std::int64_t baseDefense = 0;          // card
	std::int64_t baseFighting = 0;         // card
	std::int64_t basePhysicalPower = 0;    // card
	std::int64_t agilityLevelUp = 0;       // card
	std::int64_t strengthLevelUp = 0;      // card
	std::int64_t techniqueLevelUp = 0;     // card
	std::int64_t defenseLevelUp = 0;       // card
	std::int64_t fightingLevelUp = 0;      // card
	std::int64_t physicalPowerLevelUp = 0; // card
	std::string head;                      // card
	std::string hair;                      // card
	std::string eye;                       // card
	std::string body;                      // card
	std::string hand;                      // card
	std::string foot;                      // card
	std::string sleeve;                    // card
	std::string awokenNicknameOne;         // card
	std::string awokenNicknameTwo;         // card
	std::int64_t skillOneId = 0;           // card
	std::int64_t skillTwoId = 0;           // card
	std::int32_t maxEvolve = 0;            // card
	std::string description;               // card
	std::int32_t sellSoul = 0;             // card
	std::int32_t sellPrice = 0;            // card
	FIELDS(UserFootballerWithCard, ufbId, userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes,
		status, createTime, lockStatus, teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense,
		currentFighting, currentPhysicalPower, fightCapacity, equipUniformId, equipShoeId, equipAccessoryId,
		skillOneLevel, skillTwoLevel, name, position, cardType, qualityType, awakenBeforeLevel, awakenLevelOne,
		awakenLevelTwo, baseExp, baseAgility, baseStrength, baseTechnique, baseDefense, baseFighting, basePhysicalPower,
		agilityLevelUp, strengthLevelUp, techniqueLevelUp, defenseLevelUp, fightingLevelUp, physicalPowerLevelUp, head,
		hair, eye, body, hand, foot, sleeve, awokenNicknameOne, awokenNicknameTwo, skillOneId, skillTwoId, maxEvolve,
		description, sellSoul, sellPrice)
	UNSIGNED()
};
