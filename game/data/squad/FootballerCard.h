#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/squad/FootballerSkill.h"

#include <cstdint>
#include <optional>
#include <string>

// One footballer of the game.
struct FootballerCard : CachObject {
	std::int64_t id = 0;  // card identifier
	std::string name;     // message key of the name
	std::string position; // "FW", "MF", "DF" or "GK"
	std::string cardType; // "QIUYUAN" or "EXP"
	std::string qualityType;
	std::int64_t awakenBeforeLevel = 0;    // level cap before the first awakening
	std::int64_t awakenLevelOne = 0;       // level cap after the first awakening
	std::int64_t awakenLevelTwo = 0;       // level cap after the second awakening
	std::int64_t baseExp = 0;              // experience that a footballer of this card gives when it is eaten
	std::int64_t baseAgility = 0;          // agility at level 1
	std::int64_t baseStrength = 0;         // strength at level 1
	std::int64_t baseTechnique = 0;        // technique at level 1
	std::int64_t baseDefense = 0;          // defence at level 1
	std::int64_t baseFighting = 0;         // fighting at level 1 (the match uses fighting as the save ability)
	std::int64_t basePhysicalPower = 0;    // physical power at level 1
	std::int64_t agilityLevelUp = 0;       // agility gained per level
	std::int64_t strengthLevelUp = 0;      // strength gained per level
	std::int64_t techniqueLevelUp = 0;     // technique gained per level
	std::int64_t defenseLevelUp = 0;       // defence gained per level
	std::int64_t fightingLevelUp = 0;      // fighting gained per level
	std::int64_t physicalPowerLevelUp = 0; // physical power gained per level
	std::string head;                      // appearance
	std::string hair;                      // appearance
	std::string eye;                       // appearance
	std::string body;                      // appearance
	std::string hand;                      // appearance
	std::string foot;                      // appearance
	std::string sleeve;                    // appearance
	std::string awokenNicknameOne;         // message key of the nickname after the first awakening
	std::string awokenNicknameTwo;         // message key of the nickname after the second awakening
	std::int64_t skillOneId = 0;           // first skill
	std::int64_t skillTwoId = 0;           // second skill
	std::int32_t maxEvolve = 0;            // number of awakenings the card allows (0 for none)
	std::string description;               // message key of the description on the card's detail screen
	std::int32_t trainPoint = 0;           // training points of the card
	std::int32_t sellPrice = 0;            // gold paid for selling a footballer of this card
	std::int32_t sellSoul = 0;             // footballer souls gained for trading a footballer of this card away
	std::string cardTip;                   // message key of the tip shown when the card is a reward or a shop article
	std::string spallTip;                  // message key of the tip shown when a fragment of the card is a reward
	std::string hanhuaOne;                 // message key of the first shout the footballer calls out in a match
	std::string hanhuaTwo;                 // message key of the second shout
	std::string hanhuaThree;               // message key of the third shout
	std::string approach;                  // how the card is obtained
	FIELDS(FootballerCard, id, name, position, cardType, qualityType, awakenBeforeLevel, awakenLevelOne, awakenLevelTwo,
		baseExp, baseAgility, baseStrength, baseTechnique, baseDefense, baseFighting, basePhysicalPower, agilityLevelUp,
		strengthLevelUp, techniqueLevelUp, defenseLevelUp, fightingLevelUp, physicalPowerLevelUp, head, hair, eye, body,
		hand, foot, sleeve, awokenNicknameOne, awokenNicknameTwo, skillOneId, skillTwoId, maxEvolve, description,
		trainPoint, sellPrice, sellSoul, cardTip, spallTip, hanhuaOne, hanhuaTwo, hanhuaThree, approach)
	SIGNED(id, name, position, cardType, qualityType, awakenBeforeLevel, awakenLevelOne, awakenLevelTwo, baseExp,
		baseAgility, baseStrength, baseTechnique, baseDefense, baseFighting, basePhysicalPower, agilityLevelUp,
		strengthLevelUp, techniqueLevelUp, defenseLevelUp, fightingLevelUp, physicalPowerLevelUp, maxEvolve, trainPoint,
		sellPrice, sellSoul, awokenNicknameOne, awokenNicknameTwo)

	// Attached by the screens that show them.
	std::optional<FootballerSkill> skillOne;
	std::optional<FootballerSkill> skillTwo;
};
