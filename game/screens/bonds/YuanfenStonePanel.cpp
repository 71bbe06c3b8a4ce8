#include "game/screens/bonds/YuanfenStonePanel.h"

#include "game/app/display/ShirtName.h"
#include "game/app/display/TextColors.h"
#include "game/data/bond/UserYuanfenStoneView.h"
#include "game/data/bond/YuanfenAttributeDao.h"

namespace {

constexpr Color works = TextColors::gain, waits = TextColors::explains;

void showAttribute(Label& label, std::int64_t attributeId, bool isAtWork) {
	const auto attribute = DaoManager::yuanfenAttributeDao->getById(attributeId);
	label.setText(attribute ? attribute->localizedDesc() : "");
	label.color = isAtWork ? works : waits;
}

// What he still lacks for the bond, if anything.
std::string standing(const UserFootballer4Yuanfen& footballer, bool mustStart) {
	if (!footballer.owned) return "yuanfen.fb.notyet.have";
	if (!mustStart) return "yuanfen.fb.have";
	return footballer.active ? "yuanfen.fb.activate" : "yuanfen.fb.un.activate";
}

} // namespace

void BondFootballerRow::show(const UserFootballer4Yuanfen& footballer, bool mustStart) {
	positionPlate->setSprite("position_" + footballer.position);
	positionLabel->setText(footballer.position);
	showName(*nameLabel, footballer.localizedFootballerName());
	standingLabel->setText(interfaceText(standing(footballer, mustStart)));
	nameLabel->color = standingLabel->color = footballer.owned && (footballer.active || !mustStart) ? works : waits;
}

void YuanfenStonePanel::show(const UserYuanfenStoneView& stone) {
	const YuanfenStone& kind = *stone.yuanfenStone;
	const auto& footballers = stone.yuanfenFootballers;
	const bool mustStart = kind.isNeedAllActive();
	setActive(true);
	nameLabel->setText(kind.localizedName());
	showAttribute(*baseAttributeLabel, kind.baseAttribute, stone.isActive());
	showAttribute(
		*specialAttributeLabel, kind.specialAttribute, stone.isActive() && !footballers.empty() && stone.isComplete());

	conditionObject->setActive(!footballers.empty());
	conditionDescLabel->setText(interfaceText(mustStart ? "yuanfen.condition" : ownAll));
	for (std::size_t i = 0; i < footballerRows.size(); ++i) {
		footballerRows[i]->setActive(i < footballers.size());
		if (i < footballers.size()) footballerRows[i]->show(footballers[i], mustStart);
	}
}

void YuanfenStonePanel::clear() {
	setActive(false);
}
