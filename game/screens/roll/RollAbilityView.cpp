#include "game/screens/roll/RollAbilityView.h"

#include "game/app/display/AbilityUtil.h"
#include "game/app/display/TextColors.h"
#include "game/data/growth/RollLevelDao.h"
#include "game/data/growth/UserRollRecord.h"
#include "game/data/rules/Abilities.h"
#include "game/screens/roll/RollLevelView.h"

void RollAbilityView::onCreate() {
	abilitySprite->setSprite(type);
	nameLabel->setText(AbilityUtil::getAbilityDescriptionName(type));
}

void RollAbilityView::showEmpty() {
	contentObject->setActive(false);
}

void RollAbilityView::show(
	const UserFootballer& footballer, const RollLimit& limit, const UserRoll& rolled, const RollCost& rollCost) {
	const Ability& ability = *abilityOf(type);
	const std::int32_t most = limit.*ability.rollLimit, points = rolled.*ability.rolled;
	const float progress = most > 0 ? float(points) / float(most) : 0;
	contentObject->setActive(true);
	numberLabel->setText(std::to_string(footballer.*ability.current));
	progressLabel->setText(std::to_string(points) + "/" + std::to_string(most));
	progressSprite->fillAmount = progress;
	updateLevels(rollCost, progress);
	rollLabel->setText("");
}

void RollAbilityView::updateLevels(const RollCost& rollCost, float progress) {
	levels->destroyChildren();
	for (const RollLevelWithCondition& level : DaoManager::rollLevelDao->queryByAbility(rollCost, type)) {
		auto& mark = Layout::create<RollLevelView>("Prefabs/mainView/roll/rollLevel", levels.get());
		mark.node().setPosition({0, progressSprite->height() * level.condition});
		mark.initView(level, leftSide, progress >= level.condition);
	}
}

void RollAbilityView::updateRollResult(const UserRollRecord& record) {
	offered = record.*abilityOf(type)->rollChange;
	rollLabel->setText((offered < 0 ? "" : "+") + std::to_string(offered));
	rollLabel->color = offered < 0 ? TextColors::loss : TextColors::gain;
	rollLabel->get<engine::ScaleTween>()->restart();
}

void RollAbilityView::showRollConfirmAnimation() {
	auto* flash = bgBottle->get<engine::ColorTween>();
	flash->from = offered < 0 ? TextColors::loss : TextColors::gain;
	flash->restart();
	skeletonAnimation->set(0, offered < 0 ? "sankai" : "lv", false);
}
