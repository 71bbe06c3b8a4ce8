#include "game/screens/equipment/EquipmentCell.h"

#include "game/screens/equipment/EquipmentView.h"

void EquipmentCell::onCreate() {
	node().add<engine::ScrollDrag>();
	pull = Pull::Sideways;
	picked.add({this, &EquipmentCell::onSelectEquipment});
}

void EquipmentCell::initCell() {
	imageSprite->setSprite("zhuangbei_" + std::to_string(userEquipment.equipId));
	nameLabel->setText(userEquipment.localizedName());
	coinLabel->setText("+" + std::to_string(userEquipment.sellPrice));
	addLabel->setText(interfaceText("card.level", userEquipment.currentLevel));
}

void EquipmentCell::changeState(bool forSale) {
	isForSale = forSale;
	nameLabel->setActive(!forSale);
	coinObject->setActive(forSale);
	selectEquipment(false);
}

void EquipmentCell::selectEquipment(bool selected) {
	constexpr float dark = 0.4f;
	selectedObject->setActive(selected && !isForSale);
	checkedObjec->setActive(selected && isForSale);
	imageSprite->color = selected && isForSale ? Color{dark, dark, dark} : Color{};
}

void EquipmentCell::onSelectEquipment() {
	equipmentView->selectEquipmentHandler(*this);
}
