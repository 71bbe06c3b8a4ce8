#include "game/match/screens/result/PveReward.h"

#include "game/app/BaseView.h"
#include "game/app/overlays/GreatMoment.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/UserDao.h"
#include "game/match/screens/result/CountUp.h"

#include <algorithm>
#include <utility>

namespace zuqiu {

constexpr float baseIncreaseTime = 0.5f;

static void showGain(Label& label, std::int64_t gain) {
	label.setText("+" + std::to_string(gain));
}

void PveReward::showNothing() {
	for (const auto* label : {&expAddLabel, &coinAddLabel, &spiritAddLabel, &expExtendLabel, &coinExtendLabel})
		showGain(**label, 0);
	const auto user = DaoManager::userDao->currentUser();
	levelLabel->setText(std::to_string(user ? user->level : 0));
}

void PveReward::prepare(const RewardResultResponseData& result) {
	showNothing();
	const auto user = DaoManager::userDao->currentUser();
	if (!user) return;
	reward = result;
	experience.emplace(*user, reward.exp, reward.extraExp, DaoManager::teamLevelDao->rows());
	reachedLevel = shownLevel = experience->level;
	levelLabel->setText(std::to_string(shownLevel));
	showFill(experience->start, shownLevel);
}

// `level` is where the bar is going: it gets there when it runs over.
void PveReward::showFill(float fill, std::int32_t level) {
	constexpr float full = 0.9999f; // a sum may fall short of 1
	levelSlider->setValue(ExperienceBar::shown(fill));
	if (fill > full && level != reachedLevel) doLevelUpAnimation(level);
}

Routine PveReward::showPveRewardResult() {
	if (!experience) co_return;
	if (reward.exp > 0) {
		sparkle();
		co_await nextFrame();
	}
	co_await countUpNormal();
	const float duration = baseIncreaseTime * (reward.extraCoin <= 100 ? 0.3f : 0.5f);
	co_await countUpExtra(duration);
	if (reward.extraExp > 0 || reward.extraCoin > 0) {
		co_await nextFrame();
		while (experience->levelUpTwo && GreatMoment::isOnShow()) co_await nextFrame(); // one level after the other
		if (reward.extraExp > 0) sparkle();
		co_await mergeExtra(duration);
	}
	// Two levels gained at once raised the number only once, and right at a level's start the bar is still full.
	co_await seconds(1);
	if (const auto user = DaoManager::userDao->currentUser()) {
		levelLabel->setText(std::to_string(user->level));
		levelSlider->setValue(levelProgress(*user));
	}
}

Routine PveReward::countUpNormal() {
	co_await countUp(baseIncreaseTime, [this](float part) {
		showGain(*expAddLabel, increaseLabel(part, reward.exp, 0));
		showGain(*coinAddLabel, increaseLabel(part, reward.coin, 0));
		showGain(*spiritAddLabel, increaseLabel(part, reward.spirit, 0));
		showFill(experience->start + std::min(part, 1.f) * experience->sweepOne, experience->levelOne);
	});
}

Routine PveReward::countUpExtra(float duration) {
	co_await countUp(duration, [this](float part) {
		showGain(*expExtendLabel, increaseLabel(part, reward.extraExp, 0));
		showGain(*coinExtendLabel, increaseLabel(part, reward.extraCoin, 0));
	});
}

Routine PveReward::mergeExtra(float duration) {
	const float start = ExperienceBar::shown(experience->start + experience->sweepOne);
	const std::int32_t level = currentPlayer().level;
	co_await countUp(duration, [this, start, level](float part) {
		showGain(*expAddLabel, increaseLabel(part, reward.extraExp, reward.exp));
		showGain(*coinAddLabel, increaseLabel(part, reward.extraCoin, reward.coin));
		showFill(start + std::min(part, 1.f) * experience->sweepTwo, level);
	});
}

void PveReward::sparkle() {
	expSkeletonAnimation->reset();
	expSkeletonAnimation->end.add({this, &PveReward::sparkled});
	expSkeletonAnimation->set(1, "jingyan_1_1_1", false);
}

void PveReward::sparkled(engine::Figure& sparkles, int) {
	sparkles.reset();
}

void PveReward::doLevelUpAnimation(std::int32_t level) {
	GreatMoment& stage = GreatMoment::show(node().getAbove<BaseView>()->node(),
		interfaceText("result.level.up", std::exchange(reachedLevel, level), level));
	Node& levelUpObj = Layout::create("Prefabs/result/levelUp", &stage.pictures());
	levelUpObj.getBelow<Label>()->setText(std::to_string(level));
	levelUpObj.getBelow<engine::ScaleTween>()->end.add({this, &PveReward::afterLevelUpAnimation});
}

void PveReward::afterLevelUpAnimation() {
	levelLabel->setText(std::to_string(++shownLevel));
}

} // namespace zuqiu
