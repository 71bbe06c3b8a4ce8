#include "game/screens/growth/UpdateCardAttribute.h"

#include "game/app/display/Amount.h"
#include "game/app/display/Need.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/LevelUpExpDao.h"

#include "engine/core/Clock.h"

#include <array>
#include <cmath>

namespace {

constexpr const char* emptyTextString = "---";

constexpr struct {
	std::int64_t UserFootballerWithCard::*current;
	double Abilities::*gain;
} abilityOrder[] = {
	{&UserFootballerWithCard::currentAgility, &Abilities::agility},
	{&UserFootballerWithCard::currentTechnique, &Abilities::technique},
	{&UserFootballerWithCard::currentStrength, &Abilities::strength},
	{&UserFootballerWithCard::currentDefense, &Abilities::defense},
	{&UserFootballerWithCard::currentFighting, &Abilities::fighting},
	{&UserFootballerWithCard::currentPhysicalPower, &Abilities::physicalPower},
};

void showExp(Label& label, ProgressBar& bar, std::int64_t exp, const LevelUpExp& level) {
	const std::int64_t span = level.topExp - level.lowExp;
	label.setText(std::to_string(exp) + "/" + std::to_string(span));
	bar.setValue(span > 0 ? float(exp) / float(span) : 0);
}

} // namespace

void UpdateCardAttribute::initView() {
	stopAnimation();
	userFootballer ? showFootballer() : showNobody();
}

void UpdateCardAttribute::showNobody() {
	for (Label* label : {nameLabel.get(), allAttribute.get(), exp.get()}) label->setText(emptyTextString);
	for (const Ref<Label>& label : abilities) label->setText(emptyTextString);
	level->setText("--");
	positionLabel->setText("");
	positionSprite->setSprite("");
	qualitySprite->setSprite("");
	expSlider->setValue(0);
}

void UpdateCardAttribute::showFootballer() {
	nameLabel->setText(userFootballer->localizedName());
	positionLabel->setText(userFootballer->position);
	positionSprite->setSprite("position_" + userFootballer->position);
	qualitySprite->setSprite("quality_" + userFootballer->qualityType);
	for (std::size_t i = 0; i < abilities.size(); ++i)
		abilities[i]->setText(std::to_string(*userFootballer.*abilityOrder[i].current));
	allAttribute->setText(std::to_string(userFootballer->fightCapacity));
	level->setText(std::to_string(userFootballer->level));
	const auto row = DaoManager::levelUpExpDao->getlevelUpExpByQualityTypeAndLevel(
		userFootballer->qualityType, userFootballer->level);
	showExp(*exp, *expSlider, userFootballer->levelExp, row.value_or(LevelUpExp()));
}

void UpdateCardAttribute::stopAnimation() {
	doAnimation = false;
	lastTime = changeInterval / 2;
	valueObject->setActive(true);
	valueUpObject->setActive(false);
	expSlider->setActive(true);
	expSliderUp->setActive(false);
	for (Widget* faded : {expSlider->get<Widget>(), expSliderUp->get<Widget>(), animationContainer.get()})
		faded->setAlpha(1);
	showNeed(*xiaohaoCoin, emptyTextString, true);
	chiyouCoin->setText(shortAmount(currentPlayer().gameCoin));
}

void UpdateCardAttribute::updateAttribute(const FootballerGrowth& up, std::int64_t consumeGold, bool goldLimit) {
	stopAnimation();
	if (!userFootballer) return;
	destinelevel = up.reached.level;
	doAnimation = true;
	for (std::size_t i = 0; i < abilitiesUp.size(); ++i) {
		const double value = double(*userFootballer.*abilityOrder[i].current) + up.gains.*abilityOrder[i].gain;
		abilitiesUp[i]->setText(engine::generalText(value));
	}
	allAttributeUp->setText(std::to_string(userFootballer->fightCapacity + up.fightCapacity));
	levelUp->setText(std::to_string(destinelevel));
	showExp(*expUp, *expSliderUp, up.levelExp(), up.reached);
	showNeed(*xiaohaoCoin, shortAmount(consumeGold), goldLimit);
}

void UpdateCardAttribute::onUpdate() {
	if (!doAnimation) return;
	lastTime += float(engine::Clock::frameTime());
	const float half = changeInterval / 2;
	const float alpha = std::max(1 - std::abs(half - lastTime) / half, 0.f);
	for (ProgressBar* bar : {expSlider.get(), expSliderUp.get()}) bar->get<Widget>()->setAlpha(alpha);
	animationContainer->setAlpha(userFootballer->level == destinelevel ? 1 : alpha);
	if (lastTime <= changeInterval) return;
	lastTime -= changeInterval;
	reversalAttribute();
}

void UpdateCardAttribute::reversalAttribute() {
	const bool showsUp = valueUpObject->isActive() || userFootballer->level == destinelevel;
	valueObject->setActive(showsUp);
	valueUpObject->setActive(!showsUp);
	expSliderUp->setActive(!expSliderUp->isActive());
	expSlider->setActive(!expSliderUp->isActive());
}
