#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/squad/FootballerSkill.h"

#include <cstdint>
#include <optional>
#include <string>

// A footballer as any player can get him. Levels, training and equipment belong to the copies that players own.
struct FootballerCard : CachObject {
	static constexpr const char* QUALITY_WHITE = "WHITE"; // the lowest
	static constexpr const char* QUALITY_GREEN = "GREEN";
	static constexpr const char* QUALITY_BLUE = "BLUE";
	static constexpr const char* QUALITY_RED = "RED";
	static constexpr const char* QUALITY_PURPLE = "PURPLE";
	static constexpr const char* QUALITY_ORANGE = "ORANGE";
	static constexpr const char* POSITION_FW = "FW"; // forward
	static constexpr const char* POSITION_MF = "MF";
	static constexpr const char* POSITION_DF = "DF";
	static constexpr const char* POSITION_GK = "GK";

	std::int64_t id = 0;
	std::string name; // message key
	std::string position;
	std::string cardType; // "QIUYUAN" plays, "EXP" is only fed to others
	std::string qualityType;
	std::int64_t awakenBeforeLevel = 0; // level cap before the first awakening, then after it and after the second
	std::int64_t awakenLevelOne = 0;
	std::int64_t awakenLevelTwo = 0;
	std::int64_t baseExp = 0; // what he is worth when he is fed to another
	// At level 1, and what each level adds. The match saves with fighting.
	std::int64_t baseAgility = 0;
	std::int64_t baseStrength = 0;
	std::int64_t baseTechnique = 0;
	std::int64_t baseDefense = 0;
	std::int64_t baseFighting = 0;
	std::int64_t basePhysicalPower = 0;
	std::int64_t agilityLevelUp = 0;
	std::int64_t strengthLevelUp = 0;
	std::int64_t techniqueLevelUp = 0;
	std::int64_t defenseLevelUp = 0;
	std::int64_t fightingLevelUp = 0;
	std::int64_t physicalPowerLevelUp = 0;
	// Looks: names of pictures.
	std::string head;
	std::string hair;
	std::string eye;
	std::string body;
	std::string hand;
	std::string foot;
	std::string sleeve;
	// Message keys, empty for none.
	std::string awokenNicknameOne;
	std::string awokenNicknameTwo;
	std::int64_t skillOneId = 0;
	std::int64_t skillTwoId = 0;
	std::int32_t maxEvolve = 0;  // awakenings possible
	std::string description;     // message key
	std::int32_t trainPoint = 0; // room for training
	std::int32_t sellPrice = 0;  // in coins
	std::int32_t sellSoul = 0;   // in souls
	// Message keys: shown as a reward, shown with his fragments, called out in a match.
	std::string cardTip;
	std::string spallTip;
	std::string hanhuaOne;
	std::string hanhuaTwo;
	std::string hanhuaThree;
	std::string approach; // how to get him; a key of getApproachDesc
	FIELDS_APART(FootballerCard)
	SIGNED(id, name, position, cardType, qualityType, awakenBeforeLevel, awakenLevelOne, awakenLevelTwo, baseExp,
		baseAgility, baseStrength, baseTechnique, baseDefense, baseFighting, basePhysicalPower, agilityLevelUp,
		strengthLevelUp, techniqueLevelUp, defenseLevelUp, fightingLevelUp, physicalPowerLevelUp, maxEvolve, trainPoint,
		sellPrice, sellSoul, awokenNicknameOne, awokenNicknameTwo)

	// Attached by the screens that show them.
	std::optional<FootballerSkill> skillOne;
	std::optional<FootballerSkill> skillTwo;

	std::int64_t allPoint() const;
	std::int64_t getSkillIdByIndex(int index) const;
	bool isGk() const { return position == POSITION_GK; }
	bool isQiuyuan() const { return cardType == "QIUYUAN"; }
	std::string getNickname() const;
	std::string getApproachDesc() const; // for the handbook

	std::string localizedName() const { return localized(name); }
	std::string localizedDescription() const { return localized(description); }
	std::string localizedAwokenNicknameOne() const { return localized(awokenNicknameOne); }
	std::string localizedAwokenNicknameTwo() const { return localized(awokenNicknameTwo); }
	std::string localizedCardTip() const { return localized(cardTip); }
	std::string localizedSpallTip() const { return localized(spallTip); }
	std::string localizedHanhuaOne() const { return localized(hanhuaOne); }
	std::string localizedHanhuaTwo() const { return localized(hanhuaTwo); }
	std::string localizedHanhuaThree() const { return localized(hanhuaThree); }
};
