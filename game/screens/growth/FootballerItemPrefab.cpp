#include "game/screens/growth/FootballerItemPrefab.h"

void FootballerItemPrefab::show(const UserFootballer4List& footballer) {
	id = footballer.id;
	const FootballerCard& card = *footballer.footballerCard;
	face->show(card, footballer.level, footballer.evolveTimes);
	showFacts({
		.quality = card.qualityType,
		.name = card.localizedName(),
		.nickname = footballer.getNickname(),
		.skillOne = footballer.getSkillOneName(),
		.skillTwo = footballer.getSkillTwoName(),
		.rating = footballer.fightCapacity,
		.experience = card.baseExp,
		.plays = card.isQiuyuan(),
		.isActive = footballer.isActive(),
		.isYuanfen = footballer.isYuanfen,
		.worn = {footballer.equipUniformId, footballer.equipShoeId, footballer.equipAccessoryId},
	});
	lockObject->setActive(!footballer.lockStatus);
	unlockObject->setActive(footballer.lockStatus);
	awakeButton->setUsable(footballer.canEvolve());
	get<Sprite>()->setSprite(footballer.selected ? "panel_row_selected" : "panel_row");
}
