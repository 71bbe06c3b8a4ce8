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

// Fills the bar and tells what it shows.
std::string showExp(ProgressBar& bar, std::int64_t exp, const LevelUpExp& level) {
	const std::int64_t span = level.topExp - level.lowExp;
	bar.setValue(span > 0 ? float(exp) / float(span) : 0);
	return std::to_string(exp) + "/" + std::to_string(span);
}

} // namespace

void GrowingValue::show(const std::string& value) {
	now->setText(value);
	growTo(value);
}

void GrowingValue::growTo(const std::string& value) {
	then->setText(value);
	for (const auto& part : {arrow, then}) part->setActive(value != now->text());
}

void UpdateCardAttribute::initView() {
	stopAnimation();
	userFootballer ? showFootballer() : showNobody();
}

void UpdateCardAttribute::showNobody() {
	nameLabel->setText(emptyTextString);
	for (const auto& value : {allAttribute, exp}) value->show(emptyTextString);
	for (const auto& ability : abilities) ability->show(emptyTextString);
	level->show("--");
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
		abilities[i]->show(std::to_string(*userFootballer.*abilityOrder[i].current));
	allAttribute->show(std::to_string(userFootballer->fightCapacity));
	level->show(std::to_string(userFootballer->level));
	const auto row = DaoManager::levelUpExpDao->getlevelUpExpByQualityTypeAndLevel(
		userFootballer->qualityType, userFootballer->level);
	exp->show(showExp(*expSlider, userFootballer->levelExp, row.value_or(LevelUpExp())));
}

void UpdateCardAttribute::stopAnimation() {
	doAnimation = false;
	lastTime = changeInterval / 2;
	expSlider->setActive(true);
	expSliderUp->setActive(false);
	for (const auto& bar : {expSlider, expSliderUp}) bar->get<Widget>()->setAlpha(1);
	showNeed(*xiaohaoCoin, emptyTextString, true);
	chiyouCoin->setText(shortAmount(currentPlayer().gameCoin));
}

void UpdateCardAttribute::updateAttribute(const FootballerGrowth& up, std::int64_t consumeGold, bool goldLimit) {
	stopAnimation();
	if (!userFootballer) return;
	doAnimation = true;
	for (std::size_t i = 0; i < abilities.size(); ++i) {
		const double value = double(*userFootballer.*abilityOrder[i].current) + up.gains.*abilityOrder[i].gain;
		abilities[i]->growTo(engine::generalText(value));
	}
	allAttribute->growTo(std::to_string(userFootballer->fightCapacity + up.fightCapacity));
	level->growTo(std::to_string(up.reached.level));
	exp->growTo(showExp(*expSliderUp, up.levelExp(), up.reached));
	showNeed(*xiaohaoCoin, shortAmount(consumeGold), goldLimit);
}

void UpdateCardAttribute::onUpdate() {
	if (!doAnimation) return;
	lastTime += float(engine::Clock::frameTime());
	const float half = changeInterval / 2;
	const float alpha = 0.5f + 0.5f * std::max(1 - std::abs(half - lastTime) / half, 0.f); // never out of sight
	for (const auto& bar : {expSlider, expSliderUp}) bar->get<Widget>()->setAlpha(alpha);
	if (lastTime <= changeInterval) return;
	lastTime -= changeInterval;
	expSliderUp->setActive(!expSliderUp->isActive());
	expSlider->setActive(!expSliderUp->isActive());
}
