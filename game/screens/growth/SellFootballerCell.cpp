#include "game/screens/growth/SellFootballerCell.h"

#include "game/data/squad/FootballerSkillDao.h"

static std::string skillName(std::int64_t id) {
	const auto skill = DaoManager::footballerSkillDao->getSkillById(id);
	return skill ? skill->localizedName() : "-----";
}

void SellFootballerCell::show(const UserFootballer4Sell& footballer) {
	id = footballer.ufbId;
	face->show(footballer);
	showFacts({
		.quality = footballer.qualityType,
		.name = footballer.localizedName(),
		.nickname = footballer.getNickname(),
		.skillOne = skillName(footballer.skillOneId),
		.skillTwo = skillName(footballer.skillTwoId),
		.rating = footballer.fightCapacity,
		.experience = footballer.baseExp,
		.plays = footballer.isQiuyuan(),
		.isYuanfen = footballer.isYuanfen,
		.worn = {footballer.equipUniformId, footballer.equipShoeId, footballer.equipAccessoryId},
	});
	priceLabel->setText(std::to_string(footballer.sellPrice));
	selectedObject->setActive(footballer.selected);
	get<Sprite>()->setSprite(footballer.selected ? "panel_row_selected" : "panel_row");
}
