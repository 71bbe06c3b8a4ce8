#include "game/data/squad/UserFootballerWithCard.h"

#include "engine/core/InterfaceText.h"
#include "game/data/rules/Awakening.h"
#include "game/data/rules/Experience.h"

#include <algorithm>
#include <array>
#include <string_view>

FIELDS_OF(UserFootballerWithCard, ufbId, userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes,
	status, createTime, lockStatus, teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense,
	currentFighting, currentPhysicalPower, fightCapacity, equipUniformId, equipShoeId, equipAccessoryId, skillOneLevel,
	skillTwoLevel, name, position, cardType, qualityType, awakenBeforeLevel, awakenLevelOne, awakenLevelTwo, baseExp,
	baseAgility, baseStrength, baseTechnique, baseDefense, baseFighting, basePhysicalPower, agilityLevelUp,
	strengthLevelUp, techniqueLevelUp, defenseLevelUp, fightingLevelUp, physicalPowerLevelUp, head, hair, eye, body,
	hand, foot, sleeve, awokenNicknameOne, awokenNicknameTwo, skillOneId, skillTwoId, maxEvolve, description, sellSoul,
	sellPrice)

std::int64_t UserFootballerWithCard::allPoint() const {
	return currentAgility + currentDefense + currentFighting + currentPhysicalPower + currentStrength +
		currentTechnique;
}

std::int64_t UserFootballerWithCard::getEatenExp() const {
	return fedExperience(totalExp, baseExp);
}

bool UserFootballerWithCard::isMultipleEatCard() const {
	return qualityType == "WHITE" || qualityType == "GREEN" || qualityType == "BLUE";
}

int UserFootballerWithCard::qualityLevel() const {
	static constexpr std::array<std::string_view, 6> rising{"WHITE", "GREEN", "BLUE", "RED", "PURPLE", "ORANGE"};
	const auto found = std::ranges::find(rising, qualityType);
	return found == rising.end() ? 0 : static_cast<int>(found - rising.begin());
}

std::string UserFootballerWithCard::getNickname() const {
	switch (evolveTimes) {
	case 0:
		return engine::interfaceText("awake.notAwake");
	case 1:
		return localizedAwokenNicknameOne();
	case 2:
		return localizedAwokenNicknameTwo();
	default:
		return "";
	}
}

std::int64_t UserFootballerWithCard::evolved(std::int64_t current, std::int64_t base, std::int64_t growth) const {
	return current + awakeningGain(evolveTimes == 0 ? awakenBeforeLevel : awakenLevelOne, base, growth, N);
}
