#include "game/screens/equipment/EquipmentPanel.h"

#include "game/app/display/AbilityUtil.h"
#include "game/data/equipment/EquipmentLevelAttributeDao.h"
#include "game/data/rules/Abilities.h"

static std::vector<const Ability*> raisedBy(const UserEquipment& piece) {
	std::vector<const Ability*> raised;
	for (const Ability& ability : ABILITIES)
		if (piece.*ability.equipment > 0) raised.push_back(&ability);
	return raised;
}

void EquipmentAttribute::show(const std::string& ability, std::int64_t adds) {
	icon->setSprite(ability);
	nameLabel->setText(AbilityUtil::getAbilityDescriptionName(ability));
	addLabel->setText("+" + std::to_string(adds));
	hideGain();
}

void EquipmentAttribute::showGain(std::int64_t gain) {
	deltaLabel->setText("+" + std::to_string(gain));
	deltaLabel->setActive(true);
	nameLabel->setActive(false);
	for (engine::Tween* tween : deltaLabel->node().getAll<engine::Tween>()) tween->restart();
}

void EquipmentAttribute::hideGain() {
	deltaLabel->setActive(false);
	nameLabel->setActive(true);
}

void EquipmentPanel::show(const UserEquipment& shown) {
	piece = shown;
	icon->setSprite("zhuangbei_" + std::to_string(piece.equipId));
	nameLabel->setText(piece.localizedName());
	levelLabel->setText(interfaceText("card.level", piece.currentLevel));

	const auto raised = raisedBy(piece);
	for (std::size_t i = 0; i < attributes.size(); ++i) {
		attributes[i]->setActive(i < raised.size());
		if (i < raised.size()) attributes[i]->show(raised[i]->type, piece.*raised[i]->equipment);
	}

	const auto next =
		DaoManager::equipmentLevelAttributeDao->getByEquipIdAndLevel(piece.equipId, piece.currentLevel + 1);
	price->setActive(next.has_value());
	noPriceLabel->setActive(!next);
	if (next) price->show("gameCoin", next->upgradeGold);
}

void EquipmentPanel::showGains(const UserEquipment& before) {
	const auto raised = raisedBy(piece);
	for (std::size_t i = 0; i < std::min(raised.size(), attributes.size()); ++i)
		attributes[i]->showGain(piece.*raised[i]->equipment - before.*raised[i]->equipment);
}
