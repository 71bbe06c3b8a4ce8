#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An owned footballer joined with its card, as the growth screens show it. It is never stored.
struct UserFootballerWithCard : CachObject {
	static constexpr std::int64_t N = 8; // divisor of what an awakening gives

	// From the owned footballer.
	std::int64_t ufbId = 0; // its id
	std::int64_t userId = 0;
	std::int64_t footballerCardId = 0;
	std::int64_t maxLevel = 0;
	std::int64_t level = 0;
	std::int64_t levelExp = 0;
	std::int64_t totalExp = 0;
	std::int32_t evolveTimes = 0;
	std::string status;
	std::string createTime; // always empty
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

	// From the card.
	std::string name;
	std::string position;
	std::string cardType;
	std::string qualityType;
	std::int64_t awakenBeforeLevel = 0;
	std::int64_t awakenLevelOne = 0;
	std::int64_t awakenLevelTwo = 0;
	std::int64_t baseExp = 0;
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
	std::string head;
	std::string hair;
	std::string eye;
	std::string body;
	std::string hand;
	std::string foot;
	std::string sleeve;
	std::string awokenNicknameOne;
	std::string awokenNicknameTwo;
	std::int64_t skillOneId = 0;
	std::int64_t skillTwoId = 0;
	std::int32_t maxEvolve = 0;
	std::string description;
	std::int32_t sellSoul = 0;
	std::int32_t sellPrice = 0;

	FIELDS_APART(UserFootballerWithCard)
	UNSIGNED()

	bool isQiuyuan() const { return cardType == "QIUYUAN"; } // and no card that is only fed to others
	bool isMaxLevel() const { return maxLevel == level; }
	bool isActive() const { return status == "ACTIVATE"; }
	bool canEvolve() const { return isMaxLevel() && evolveTimes < maxEvolve; }
	std::int64_t nextMaxLevel() const { return evolveTimes == 0 ? awakenLevelOne : awakenLevelTwo; }
	std::int64_t allPoint() const;
	std::int64_t getEatenExp() const;
	bool isMultipleEatCard() const; // cheap enough to be chosen many at a time
	int qualityLevel() const;       // "WHITE" 0 to "ORANGE" 5
	bool isGK() const { return position == "GK"; }
	bool isFW() const { return position == "FW"; }
	bool isMF() const { return position == "MF"; }
	bool isDF() const { return position == "DF"; }

	std::string getNickname() const;
	std::string localizedName() const { return localized(name); }
	std::string localizedDescription() const { return localized(description); }
	std::string localizedAwokenNicknameOne() const { return localized(awokenNicknameOne); }
	std::string localizedAwokenNicknameTwo() const { return localized(awokenNicknameTwo); }

	// The attributes as they will be after the next awakening.
	std::int64_t getEvolveAgility() const { return evolved(currentAgility, baseAgility, agilityLevelUp); }
	std::int64_t getEvolveStrength() const { return evolved(currentStrength, baseStrength, strengthLevelUp); }
	std::int64_t getEvolveTechnique() const { return evolved(currentTechnique, baseTechnique, techniqueLevelUp); }
	std::int64_t getEvolveDefense() const { return evolved(currentDefense, baseDefense, defenseLevelUp); }
	std::int64_t getEvolveFighting() const { return evolved(currentFighting, baseFighting, fightingLevelUp); }
	std::int64_t getEvolvePhysicalPower() const {
		return evolved(currentPhysicalPower, basePhysicalPower, physicalPowerLevelUp);
	}

private:
	std::int64_t evolved(std::int64_t current, std::int64_t base, std::int64_t growth) const;
};
