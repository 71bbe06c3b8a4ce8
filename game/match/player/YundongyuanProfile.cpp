#include "game/match/player/YundongyuanProfile.h"

#include "game/app/display/FootballerFigure.h"
#include "game/data/campaign/PveTeamFootballer.h"
#include "game/data/squad/TollgateFootballerCard.h"
#include "game/data/squad/UserFootballer.h"

namespace zuqiu {

// A record's whole number, as the formulas of the match take it.
static float attribute(std::int64_t value) {
	return static_cast<float>(value);
}

static std::string shirtOf(int group) {
	return group == 0 ? opponentShirt : ownShirt;
}

YundongyuanProfile::YundongyuanProfile(const UserFootballer& footballer, const FootballerCard& card, int group)
	: id(footballer.id), footballerId(footballer.footballerCardId), nickName(CachObject::localized(card.name)),
	  quality(card.qualityType), type(card.position), eTili(attribute(footballer.equipPhysicalPower)),
	  eMinjie(attribute(footballer.equipAgility)), eLiliang(attribute(footballer.equipStrength)),
	  eJiqiao(attribute(footballer.equipTechnique)), eFangshou(attribute(footballer.equipDefense)),
	  ePujiu(attribute(footballer.equipFighting)), skillOneId(card.skillOneId), skillOneLevel(footballer.skillOneLevel),
	  skillTwoId(card.skillTwoId), skillTwoLevel(footballer.skillTwoLevel) {
	tili = attribute(footballer.currentPhysicalPower - footballer.equipPhysicalPower);
	minjie = attribute(footballer.currentAgility - footballer.equipAgility);
	liliang = attribute(footballer.currentStrength - footballer.equipStrength);
	jiqiao = attribute(footballer.currentTechnique - footballer.equipTechnique);
	fangshou = attribute(footballer.currentDefense - footballer.equipDefense);
	pujiu = attribute(footballer.currentFighting - footballer.equipFighting);
	for (const std::string& shout : {card.hanhuaOne, card.hanhuaTwo, card.hanhuaThree})
		if (!shout.empty()) hanhuaList.push_back(CachObject::localized(shout));
	initSkin(card, group);
}

YundongyuanProfile::YundongyuanProfile(
	const PveTeamFootballer& footballer, const TollgateFootballerCard& card, int group)
	: id(footballer.id), footballerId(footballer.footballerCardId), nickName(card.localizedName()),
	  quality(card.qualityType), type(card.position), tili(attribute(footballer.physicalPower)),
	  minjie(attribute(footballer.agility)), liliang(attribute(footballer.strength)),
	  jiqiao(attribute(footballer.technique)), fangshou(attribute(footballer.defense)),
	  pujiu(attribute(footballer.fighting)), skillOneId(card.skillOneId), skillOneLevel(card.skillOneLevel),
	  skillTwoId(card.skillTwoId), skillTwoLevel(card.skillTwoLevel) {
	initSkin(card, group);
}

void YundongyuanProfile::initSkin(const FootballerCard& card, int group) {
	skin = figureParts(card, shirtOf(group));
}

void YundongyuanProfile::initSkin(const TollgateFootballerCard& card, int group) {
	skin = figureParts(card, shirtOf(group));
}

} // namespace zuqiu
