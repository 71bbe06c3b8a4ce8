#include "game/data/squad/UserFootballer.h"

#include "engine/core/InterfaceText.h"
#include "game/data/rules/Awakening.h"
#include "game/data/rules/FightCapacity.h"

FIELDS_OF(UserFootballer, id, userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes, status,
	lockStatus, teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense, currentFighting,
	currentPhysicalPower, fightCapacity, currentTrainPoint, equipUniformId, equipShoeId, equipAccessoryId,
	skillOneLevel, skillTwoLevel, additionalTrainPoint, foreignAid, equipAgility, equipStrength, equipTechnique,
	equipDefense, equipFighting, equipPhysicalPower)

std::int64_t UserFootballer::nextMaxLevel() const {
	return evolveTimes == 0 ? footballerCard->awakenLevelOne : footballerCard->awakenLevelTwo;
}

std::int64_t UserFootballer::getSkillLevelByIndex(int index) const {
	if (index == 0) return skillOneLevel;
	return index == 1 ? skillTwoLevel : 0;
}

std::string UserFootballer::getNickname() const {
	switch (evolveTimes) {
	case 0:
		return engine::interfaceText("awake.notAwake");
	case 1:
		return localized(footballerCard->awokenNicknameOne);
	case 2:
		return localized(footballerCard->awokenNicknameTwo);
	default:
		return "";
	}
}

std::int64_t UserFootballer::evolveGain(std::int64_t base, std::int64_t growth, std::int64_t awakeN) const {
	const std::int64_t cap = evolveTimes == 0 ? footballerCard->awakenBeforeLevel : footballerCard->awakenLevelOne;
	return awakeningGain(cap, base, growth, awakeN);
}

std::int64_t UserFootballer::getEvolveAgility(std::int64_t awakeN) const {
	return evolveGain(footballerCard->baseAgility, footballerCard->agilityLevelUp, awakeN);
}

std::int64_t UserFootballer::getEvolveStrength(std::int64_t awakeN) const {
	return evolveGain(footballerCard->baseStrength, footballerCard->strengthLevelUp, awakeN);
}

std::int64_t UserFootballer::getEvolveTechnique(std::int64_t awakeN) const {
	return evolveGain(footballerCard->baseTechnique, footballerCard->techniqueLevelUp, awakeN);
}

std::int64_t UserFootballer::getEvolveDefense(std::int64_t awakeN) const {
	return evolveGain(footballerCard->baseDefense, footballerCard->defenseLevelUp, awakeN);
}

std::int64_t UserFootballer::getEvolveFighting(std::int64_t awakeN) const {
	return evolveGain(footballerCard->baseFighting, footballerCard->fightingLevelUp, awakeN);
}

std::int64_t UserFootballer::getEvolvePhysicalPower(std::int64_t awakeN) const {
	return evolveGain(footballerCard->basePhysicalPower, footballerCard->physicalPowerLevelUp, awakeN);
}

std::int64_t UserFootballer::getEvolveAbility(std::int64_t awakeN) const {
	return ::fightCapacity(footballerCard->position,
		{double(getEvolveAgility(awakeN)), double(getEvolveStrength(awakeN)), double(getEvolveTechnique(awakeN)),
			double(getEvolveDefense(awakeN)), double(getEvolveFighting(awakeN)),
			double(getEvolvePhysicalPower(awakeN))});
}
