#include "game/screens/growth/FootballerItemPrefab.h"

#include "game/data/database/DaoManager.h"
#include "game/data/equipment/UserEquipmentDao.h"

#include <array>

void FootballerItemPrefab::initCell() {
	const UserFootballer4List& footballer = *userFootballer;
	const FootballerCard& card = *footballer.footballerCard;
	face->show(card, footballer.level, footballer.evolveTimes);
	qualitySprite->setSprite("quality_small_" + card.qualityType);
	nameLabel->setText(card.localizedName());
	nickNameLabel->setText(card.maxEvolve > 0 ? footballer.getNickname() : "");
	abilityLabel->setText(std::to_string(footballer.fightCapacity));
	skillOneLabel->setText(footballer.getSkillOneName());
	skillTwoLabel->setText(footballer.getSkillTwoName());
	activeObject->setActive(footballer.isActive());
	yuanfenObject->setActive(footballer.isYuanfen);
	lockObject->setActive(!footballer.lockStatus);
	unlockObject->setActive(footballer.lockStatus);
	awakeButton->setUsable(footballer.canEvolve());
	get<Sprite>()->setSprite(footballer.selected ? "panel_row_selected" : "panel_row");
	showEquipment();
}

void FootballerItemPrefab::showEquipment() {
	const std::array worn{
		userFootballer->equipUniformId, userFootballer->equipShoeId, userFootballer->equipAccessoryId};
	constexpr std::array free{"equipment_uniform", "equipment_shoes", "equipment_accessory"};
	for (std::size_t i = 0; i < equipments.size(); ++i) {
		const auto equipment = worn[i] != 0 ? DaoManager::userEquipmentDao->getById(worn[i]) : std::nullopt;
		equipmentCovers[i]->setActive(!equipment);
		equipments[i]->setSprite(equipment ? "zhuangbei_" + std::to_string(equipment->equipId) : free[i]);
		equipmentAdds[i]->setText(equipment ? "Lv" + std::to_string(equipment->currentLevel) : "");
	}
}

void FootballerItemPrefab::clickAwoken() {
	if (userFootballer->canEvolve()) clickAwakeEvent(userFootballer->id);
}
