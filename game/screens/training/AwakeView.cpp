#include "game/screens/training/AwakeView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/Amount.h"
#include "game/app/display/Need.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/Abilities.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/AwakeStuffDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

namespace {

// None if he doesn't exist or can't be awakened at all.
std::optional<UserFootballer> chosenFootballer() {
	auto footballer = DaoManager::userFootballerDao->getUserFootballerById(SceneParameters::AWAKE_FOOTBALLER_ID);
	if (footballer) footballer->footballerCard = DaoManager::footballerCardDao->getById(footballer->footballerCardId);
	return footballer && footballer->footballerCard && footballer->footballerCard->maxEvolve > 0 ? footballer
																								 : std::nullopt;
}

} // namespace

void AwakeView::onStart() {
	canSelectFootballer = SceneParameters::AWAKE_FOOTBALLER_ID == 0;
	chooseButton->setActive(canSelectFootballer);
	awakeAnimation->setActive(false);
	initView();
}

// The next visit starts with a choice again, unless it names someone.
void AwakeView::leaving() {
	SceneParameters::AWAKE_FOOTBALLER_ID = 0;
}

void AwakeView::initView() {
	auto footballer = chosenFootballer();
	if (!footballer) SceneParameters::AWAKE_FOOTBALLER_ID = 0;
	emptyTipObject->setActive(!footballer);
	footballerObject->setActive(footballer.has_value());
	awakeButton->setUsable(footballer.has_value());
	if (footballer) return showFootballer(*footballer);
	constexpr const char* none = "-----";
	attributeLabel->setText(none);
	attributeAddLabel->setText("");
	for (const auto& row : abilities) row->show(none);
}

void AwakeView::showFootballer(UserFootballer& footballer) {
	const auto shown = *DaoManager::userFootballerDao->getUserFootballerWithCardById(footballer.id);
	leftPortrait->show(shown);
	leftTitle->initTitle(&footballer, nullptr);
	showGains(footballer);

	const auto stuff = DaoManager::awakeStuffDao->getAwakeStuffByQualityAndTimes(
		footballer.footballerCard->qualityType, footballer.evolveTimes + 1);
	const bool canGrow = stuff && footballer.evolveTimes < footballer.footballerCard->maxEvolve;
	costObject->setActive(canGrow);
	doneLabel->setActive(!canGrow);
	if (canGrow) {
		showCosts(footballer, *stuff);
		++footballer.evolveTimes; // as he will be
	}
	rightPortrait->show(shown);
	rightTitle->initTitle(&footballer, nullptr);
}

void AwakeView::showGains(const UserFootballer& footballer) {
	const auto gameData = DaoManager::gameDataDao->getGameData();
	const std::int32_t awakeN = gameData ? gameData->awakeParamN : 0;
	const bool canGrow = footballer.evolveTimes < footballer.footballerCard->maxEvolve;
	const auto gain = [&](std::int64_t adds) { return canGrow ? "+" + std::to_string(adds) : ""; };
	attributeLabel->setText(std::to_string(footballer.fightCapacity));
	attributeAddLabel->setText(gain(footballer.getEvolveAbility(awakeN)));
	for (const auto& row : abilities) {
		const Ability& ability = *abilityOf(row->type);
		row->show(std::to_string(footballer.*ability.current), gain((footballer.*ability.awakening)(awakeN)));
	}
}

void AwakeView::showCosts(const UserFootballer& footballer, const AwakeStuff& stuff) {
	const FootballerCard& card = *footballer.footballerCard;
	const auto owned = DaoManager::userPropDao->getUserPropByType(Prop::AWAKE);
	const auto props = DaoManager::propDao->listByType(Prop::AWAKE);
	const auto copies = DaoManager::userFootballerDao->countCanBeAwakeStuffByUserIdAndFootballerCardId(
		currentPlayer().id, card.id, footballer.id);

	showNeed(*coinLabel, shortAmount(stuff.consumeGold), currentPlayer().gameCoin >= stuff.consumeGold);
	propSprite->setSprite(props.empty() ? "" : "prop_" + std::to_string(props.front().iconId));
	showNeed(*propLabel, owned ? owned->count : 0, stuff.propQuantity);
	footballerHead->show(card.id, card.qualityType);
	showNeed(*footballerLabel, std::int64_t(copies.size()), stuff.consumeCardQuantity);
	showNeed(*needLevelLabel, footballer.level, footballer.maxLevel);
	levelLabel->setText(interfaceText("awake.levelTip", footballer.maxLevel, footballer.nextMaxLevel()));
	additionalTrainPointLabel->setText(interfaceText("awake.pointTip", stuff.additionalTrainPoint));
}

void AwakeView::choseFootballer() {
	if (canSelectFootballer)
		MainController::instance().popView(VHConstanString::VIEW_SELECT_FOOTBALLER, {this, &AwakeView::initView});
}

Routine AwakeView::clickAwake() {
	const std::int32_t capacity = currentPlayer().totalFightCapacity;
	Answer<VhDataChangeResponse> answer(
		Net::URL_AWAKE_FOOTBALLER, {{"userFootballerId", std::to_string(SceneParameters::AWAKE_FOOTBALLER_ID)}});
	co_await answer;
	if (!answer->success) co_return;
	awakeButton->setUsable(false); // until he is shown again
	awakeAnimation->setActive(true);
	awakeAnimation->reset();
	awakeAnimation->end.add({this, &AwakeView::awakeFinished});
	awakeAnimation->queue(0, "animation", false);
	MusicManager::Instance().playAwakeSound();
	const std::int32_t now = currentPlayer().totalFightCapacity;
	if (now != capacity) MainController::instance().showFightCapacityChangeAnimation(capacity, now);
}

void AwakeView::awakeFinished() {
	awakeAnimation->setActive(false);
	initView();
}
