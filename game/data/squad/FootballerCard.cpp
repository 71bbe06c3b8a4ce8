#include "game/data/squad/FootballerCard.h"

#include "engine/core/InterfaceText.h"

#include <map>

FIELDS_OF(FootballerCard, id, name, position, cardType, qualityType, awakenBeforeLevel, awakenLevelOne, awakenLevelTwo,
	baseExp, baseAgility, baseStrength, baseTechnique, baseDefense, baseFighting, basePhysicalPower, agilityLevelUp,
	strengthLevelUp, techniqueLevelUp, defenseLevelUp, fightingLevelUp, physicalPowerLevelUp, head, hair, eye, body,
	hand, foot, sleeve, awokenNicknameOne, awokenNicknameTwo, skillOneId, skillTwoId, maxEvolve, description,
	trainPoint, sellPrice, sellSoul, cardTip, spallTip, hanhuaOne, hanhuaTwo, hanhuaThree, approach)

std::int64_t FootballerCard::allPoint() const {
	return baseAgility + baseDefense + baseFighting + basePhysicalPower + baseStrength + baseTechnique;
}

std::int64_t FootballerCard::getSkillIdByIndex(int index) const {
	if (index == 0) return skillOneId;
	return index == 1 ? skillTwoId : 0;
}

std::string FootballerCard::getNickname() const {
	return awokenNicknameTwo.empty() ? localizedAwokenNicknameOne() : localizedAwokenNicknameTwo();
}

std::string FootballerCard::getApproachDesc() const {
	static const std::map<std::string, engine::InterfaceText> texts{
		{"NORMAL", {"illustrated.approch.recruit"}},
		{"HONOR_SHOP", {"illustrated.approch.honor.shop"}},
		{"ACTIVITY", {"illustrated.approch.activity"}},
		{"ENDLESS", {"illustrated.approch.endless"}},
	};
	const auto text = texts.find(approach);
	return text == texts.end() ? "" : text->second.text();
}
