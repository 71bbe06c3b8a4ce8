#include "game/screens/growth/FootballerRow.h"

#include "game/data/equipment/UserEquipmentDao.h"

void FootballerRow::showFacts(const Facts& facts) {
	qualitySprite->setSprite("quality_small_" + facts.quality);
	nameLabel->setText(facts.name);
	nickNameLabel->setText(facts.plays ? facts.nickname : interfaceText("footballerList.feeds", facts.experience));
	abilityLabel->setText(std::to_string(facts.rating));
	skillOneLabel->setText(facts.skillOne);
	skillTwoLabel->setText(facts.skillTwo);
	for (const auto& object : playerObjects) object->setActive(facts.plays);
	activeObject->setActive(facts.isActive);
	yuanfenObject->setActive(facts.isYuanfen);

	constexpr std::array free{"equipment_uniform", "equipment_shoes", "equipment_accessory"};
	for (std::size_t i = 0; i < equipments.size(); ++i) {
		const std::int64_t id = facts.worn[i];
		const auto equipment = id != 0 ? DaoManager::userEquipmentDao->getById(id) : std::nullopt;
		equipmentCovers[i]->setActive(!equipment);
		equipments[i]->setSprite(equipment ? "zhuangbei_" + std::to_string(equipment->equipId) : free[i]);
		equipmentAdds[i]->setText(equipment ? interfaceText("card.level", equipment->currentLevel) : "");
	}
}
