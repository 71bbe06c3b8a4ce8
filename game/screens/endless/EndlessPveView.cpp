#include "game/screens/endless/EndlessPveView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/CardPictures.h"
#include "game/app/display/KapaiUtil.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/services/MusicManager.h"
#include "game/app/services/RedPointUtil.h"
#include "game/data/App.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/EndlessTriggerEventDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardSum.h"
#include "game/data/rules/EndlessSweep.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/data/time/DateUtil.h"
#include "game/match/MatchMode.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/net/Net.h"
#include "game/screens/endless/EndlessPvePage.h"
#include "game/screens/endless/EndlessPveRankView.h"
#include "game/screens/endless/EndlessSweepView.h"

#include "engine/graphics/Screen.h"

#include <algorithm>
#include <utility>

using Event = EndlessTriggerEvent;

void EndlessPveView::onStart() {
	followScreen();
	MusicManager::Instance().initDefaultBGM();
	start("home", loadHome());
}

void EndlessPveView::onUpdate() {
	showSweepPrice();
	closeOnBackKey();
}

// On a wide screen, captain and text spread into the spare room.
void EndlessPveView::followScreen() {
	const engine::Rect visible = engine::Screen::current().visible();
	const float spare = std::max(visible.width - visible.height * NORMAL_WIDTH / NORMAL_HEIGHT, 0.f);
	const float way = spare / 4 - std::exchange(asideSpread, spare / 4);
	const auto move = [](Node& node, float way) { node.setPosition(node.position() + Vec3(way, 0)); };
	move(captainSprite->node(), way);
	move(*asideTitle, way);
	move(*desObject, -way);
	// The bubble stretches to reach him.
	bubble->setSize({bubble->width() + 2 * way, bubble->height()});
	move(bubble->node(), way);
	move(captainDesLabel->node(), way);
	move(bubbleTail->node(), 2 * way);
}

// The state of the climb

Routine EndlessPveView::loadHome() {
	Answer<EndlessHomeResponse> home(Net::URL_ENDLESS_HOME, FormFields{});
	co_await home;
	retry->setActive(!home->success);
	if (!home->success) co_return;
	// A player who has already been asked whether to go on may be at another question by now.
	const bool isAsked = userEndless && userEndless->matchLose;
	pvpUser = home->data.pvpUser;
	topPvpUsers = home->data.topPvpUsers;
	userEndless = home->data.userEndless;
	endlessTollgateRewards = home->data.endlessTollgateRewards;
	todayLeftSeconds = home->data.todayLeftSeconds;
	loadedTimeSeconds = std::int64_t(DateUtil::currentTimeSeconds());
	gameData = DaoManager::gameDataDao->getGameData().value_or(GameData());
	reInitView(!isAsked);
}

template <class Response>
Routine EndlessPveView::ask(std::string url, FormFields form, bool redrawsAnyway) {
	Answer<Response> answer(std::move(url), std::move(form));
	co_await answer;
	if (answer->success) {
		if constexpr (requires { answer->data.userEndless; })
			userEndless = answer->data.userEndless;
		else
			userEndless = answer->data;
		if constexpr (requires { answer->data.endlessTollgateRewards; })
			endlessTollgateRewards = answer->data.endlessTollgateRewards;
	} else { // a sweep has gone on since the last answer
		userEndless->sweepCompleteSeconds = std::int64_t(countDownTimeLabel->left() + 0.999);
	}
	if (answer->success || redrawsAnyway) reInitView();
}

// A new day begins on the first floor.
void EndlessPveView::refreshAfterReload() {
	start("home", loadHome());
}

void EndlessPveView::sweepComplete(const UserEndless& endless, const std::vector<EndlessTollgateReward>& rewards) {
	userEndless = endless;
	if (!rewards.empty()) endlessTollgateRewards = rewards;
	reInitView();
}

void EndlessPveView::userEndlessChange(const UserEndless& endless) {
	userEndless = endless;
	remainChallengeTime = currentAllowances().endlessChallengeTimes - endless.getRoundChallengeTime();
	initAngerAndSweepCount();
	App::sharedApp.showEndlessRankRedPoint = endless.hasUnreceivedRankReward();
	rankRedPoint->setActive(RedPointUtil::showEndlessRankRedPoint());
}

// How it is drawn

void EndlessPveView::reInitView(bool asks) {
	remainChallengeTime = currentAllowances().endlessChallengeTimes - userEndless->getRoundChallengeTime();
	start("view", initView());
	showSweepConfirm();
	if (asks) showMatchLoseDialog();
	showRewardAnimation();
}

// If the captain has let the player pass, the host is a floor ahead; the outcome is shown on the floor it happened on.
std::int32_t EndlessPveView::shownFloor() const {
	return userEndless->currentEndlessIndex - (userEndless->eventResult == Event::PASS ? 1 : 0);
}

Routine EndlessPveView::initView() {
	rankRedPoint->setActive(RedPointUtil::showEndlessRankRedPoint());
	initAngerAndSweepCount();
	co_await nextFrame();
	challengeRemainTimesLabel->setText(
		std::to_string(remainChallengeTime) + " " + interfaceText("endless.timesTipEnd"));
	co_await nextFrame();
	displayNormalOrResultAside(shownFloor());
	co_await nextFrame();
	resetGrid(*table);
	initGrid(shownFloor());
}

void EndlessPveView::initAngerAndSweepCount() {
	const UserEndless& endless = *userEndless;
	const Node* shown = endless.roundPass ? restartRoundObject.get()
		: endless.matchLose               ? failedButtonsObject.get()
		: !endless.eventResult.empty()    ? secondStepObject.get()
										  : roundNotPassObject.get();
	for (const auto& panel : {restartRoundObject, failedButtonsObject, secondStepObject, roundNotPassObject})
		panel->setActive(panel.get() == shown);
	angerButtonObject->setActive(shown == failedButtonsObject.get() || shown == roundNotPassObject.get());
	showAngerPanel();

	const bool passed = endless.eventResult == Event::PASS;
	secondStepButtonLabel->setText(interfaceText(passed ? "endless.skip" : "endless.goon"));
	secondStepDes->setText(endless.getTriggerDes());
	restartButtonLabel->setText(interfaceText(remainChallengeTime > 0 ? "endless.restart" : "endless.fightTommorrow"));
	restartButton->setUsable(remainChallengeTime > 0);
	const auto price = continuePrice();
	if (price) continueCashLabel->show("cashCoin", *price);
}

void EndlessPveView::showAngerPanel() {
	const float anger = float(userEndless->angerPoint) / float(std::max(gameData.endlessMaxAngerPoint, 1));
	sliderView->setValue(anger);
	skipButton->setUsable(anger >= 0.999999f);
}

void EndlessPveView::displayNormalOrResultAside(std::int32_t floor) {
	const auto tollgate = DaoManager::endlessTollgateDao->getByIndex(floor);
	aside->setActive(tollgate.has_value());
	if (!tollgate) return;
	const auto captain = DaoManager::tollgateFootballerCardDao->getById(tollgate->captainId);
	if (const auto card = DaoManager::footballerCardDao->getById(captain ? captain->figureFootballerCardId : 0)) {
		captainSprite->setSprite(opponentPicture + KapaiUtil::loadBigKapai(card->id));
		captainNameLabel->setText(card->localizedName());
		const std::string nickname = card->getNickname(); // only the better ones have one
		captainNickNameLabel->setText(nickname.empty() ? tollgate->localizedCapatainTitle() : nickname);
	}
	const auto event = DaoManager::endlessTriggerEventDao->getById(tollgate->triggerId);
	const bool answered = !userEndless->eventResult.empty() && event;
	captainDesLabel->setText(answered
			? CachObject::localized(event->getEventDes(userEndless->eventType, userEndless->eventResult))
			: tollgate->localizedCapatainDes());
}

// Adds only the pages that the player has reached, and scrolls to the last one.
void EndlessPveView::initGrid(std::int32_t floor) {
	const float width = scrollView->clipArea().width;
	const int pages = (floor + PAGE_CELL_COUNT - 1) / PAGE_CELL_COUNT;
	table->cellWidth = width;
	for (int page = 0; page < pages; ++page)
		Layout::create<EndlessPvePage>("Prefabs/endlessPvePage", &table->node()).init(page, floor, width, *this);
	table->arrange();
	scrollView->springTo({-width * float(pages - 1), scrollView->node().position().y}, 8);
}

void EndlessPveView::showSweepConfirm() {
	countDownConfirm->setActive(userEndless->sweepIndexIncrease > 0);
	if (userEndless->sweepIndexIncrease <= 0) return;
	countDownTimeLabel->count(double(userEndless->sweepCompleteSeconds));
	completeSweepCashAmount = -1;
	showSweepPrice();
}

// The price depends on the minutes left.
void EndlessPveView::showSweepPrice() {
	if (!countDownConfirm->isActive()) return;
	const std::int64_t price =
		EndlessSweep::minutes(std::int64_t(countDownTimeLabel->left() + 0.999)) * gameData.endlessSweepCashPerMinute;
	if (price == completeSweepCashAmount) return;
	completeSweepCashAmount = price;
	completeSweepCashLabel->show("cashCoin", price);
}

std::optional<std::int32_t> EndlessPveView::continuePrice() const {
	const auto step =
		DaoManager::buyTimesCostDao->getRecordByTypeAndTime(BuyTimesCost::ENDLESS_TYPE, userEndless->todayBuyTimes + 1);
	return step ? std::optional(step->price) : std::nullopt;
}

std::int32_t EndlessPveView::secondChances() const {
	return currentAllowances().pveEndlessTimes - userEndless->todayBuyTimes;
}

void EndlessPveView::showMatchLoseDialog() {
	if (!userEndless->matchLose) return;
	MainController& main = MainController::instance();
	if (main.dialog().isQuestionOpen()) main.dialog().clickCancel();
	const auto price = continuePrice();
	if (price && secondChances() > 0)
		main.showConfirm(interfaceText("endless.buyTimesConfirm", *price, secondChances()), interfaceText("common.yes"),
			interfaceText("common.no"), {this, &EndlessPveView::continueEndless});
	else
		main.showAlert(interfaceText(remainChallengeTime > 0 ? "endless.buyTimesUp" : "endless.timesUp"));
}

void EndlessPveView::showRewardAnimation() {
	if (endlessTollgateRewards.empty()) return;
	std::vector<RewardDetail> all;
	for (const EndlessTollgateReward& reward : std::exchange(endlessTollgateRewards, {}))
		for (RewardDetail row : DaoManager::rewardDetailDao->listByRewardId(reward.rewardId)) {
			row.amount *= reward.getCanReceiveTimes();
			addReward(all, row);
		}
	MainController::instance().showRewardAnimation(all, 0.5f);
}

// What the player does

void EndlessPveView::toTriggerEndless(const char* eventType) {
	start(ask<UserEndlessAndTollgateRewardResponse>(Net::URL_TRIGGER_ENDLESS, {{"eventType", eventType}}, true));
}
void EndlessPveView::clickPraise() {
	toTriggerEndless(Event::PRAISE);
}
void EndlessPveView::clickScorn() {
	toTriggerEndless(Event::SCORN);
}
void EndlessPveView::clickProvoke() {
	toTriggerEndless(Event::PROVOKE);
}

void EndlessPveView::clickFullAngerPass() {
	if (userEndless->matchLose) return MainController::instance().showAlert(interfaceText("endless.failed"));
	start(ask<UserEndlessAndTollgateRewardResponse>(Net::URL_FULL_ANGER_PASS));
}

bool EndlessPveView::canVipSkip() const {
	return !userEndless->roundPass && !userEndless->matchLose && userEndless->eventResult.empty() &&
		userEndless->vipSkipCount < currentAllowances().endlessSkipTimes;
}

void EndlessPveView::clickVipPass() {
	if (userEndless->matchLose) return MainController::instance().showAlert(interfaceText("endless.failed"));
	start(ask<UserEndlessAndTollgateRewardResponse>(Net::URL_FULL_VIP_PASS));
}

Routine EndlessPveView::startGameOrClearResult() {
	if (!userEndless) co_return;
	if (userEndless->eventResult == Event::PASS) {
		userEndless->eventType = userEndless->eventResult = "";
		endlessTollgateRewards.clear();
		reInitView();
		co_return;
	}
	if (!zuqiu::canBegin(zuqiu::MatchMode::Tower)) co_return;
	Answer<UserEndlessRecordResponse> started(Net::URL_START_ENDLESS, FormFields{});
	co_await started;
	if (!started->success) co_return;
	const auto tollgate = DaoManager::endlessTollgateDao->getById(started->data.endlessTollgateId);
	MainController& main = MainController::instance();
	if (!tollgate || !main.gotoView(VHConstanString::VIEW_QIUCHANG)) co_return;
	if (auto* match = main.currentViewAs<zuqiu::QiuchangView>())
		match->initEndless(started->data.id, *tollgate, started->data.type);
}

void EndlessPveView::continueEndless() {
	start(ask<ContinueEndlessResponse>(Net::URL_CONFINUE_ENDLESS));
}

void EndlessPveView::finishCurrentRound() {
	start(ask<UserEndlessResponse>(Net::URL_FINISH_CURRENT_ROUND));
}

void EndlessPveView::clickSweep() {
	if (!userEndless) return;
	MainController& main = MainController::instance();
	if (remainChallengeTime <= 0 && userEndless->matchLose)
		return main.showAlert(interfaceText("endless.todayTimesUp"));
	if (userEndless->roundSweep) return main.showAlert(interfaceText("endless.sweepedAlready"));
	if (auto* dialog = main.popViewAs<EndlessSweepView>(VHConstanString::VIEW_ENDLESS_SWEEP))
		dialog->init(*userEndless, todayLeftSeconds, loadedTimeSeconds, {this, &EndlessPveView::sweepComplete});
}

void EndlessPveView::clickCompeleteSweep() {
	start(ask<CompleteEndlessSweepResponse>(Net::URL_COMPLETE_SWEEP, {}, true));
}

void EndlessPveView::clickRank() {
	if (!userEndless) return;
	if (auto* dialog =
			MainController::instance().popViewAs<EndlessPveRankView>(VHConstanString::VIEW_ENDLESS_PVE_RANK)) {
		dialog->init(pvpUser, *userEndless, topPvpUsers);
		dialog->userEndlessChangeHandler.add({this, &EndlessPveView::userEndlessChange});
	}
}

void EndlessPveView::clickReward() {
	MainController::instance().popView(VHConstanString::VIEW_ENDLESS_PVE_REWARD);
}

void EndlessPveView::showHelp() {
	MainController::instance().showHelpView(RuleTypeView::ENDLESS);
}
