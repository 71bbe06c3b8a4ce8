#include "game/screens/devilTrain/DevilTrainView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/FootballerFigure.h"
#include "game/app/overlays/ConfirmBaseView.h"
#include "game/data/SceneParameters.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/growth/DevilTrainDao.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/rules/DevilTraining.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/net/Answer.h"
#include "game/net/responses/Growth.h"
#include "game/screens/devilTrain/TiwuRewardPreviewCell.h"
#include "game/screens/devilTrain/TiwuRewardView.h"

namespace {

constexpr double SHOW_START_HINT_TIME = 2;

// What a duel looks like, by the footballer's position.
struct Duel {
	const char* position;
	const char* user;
	const char* opponent;
	const char* won;
	const char* failed;
};
constexpr Duel duels[] = {
	{"FW", "user_attack", "opponent_defence", "ren_shemenchenggong_1_1_1", "ren_shemenshibai_1_1_1"},
	{"MF", "user_attack", "opponent_defence", "ren_guorenchenggong_1_1_1", "ren_guorenshibai_1_1_1"},
	{"DF", "user_defence", "opponent_attack", "ren_duanqiuchenggong_1_1_1", "ren_duanqiushibai_1_1_1"},
	{"GK", "user_defence", "opponent_attack", "ren_pujiuchenggong_1_1_1", "ren_pujiushibai_1_1_1"},
};

const Duel& duelOf(const std::string& position) {
	for (const Duel& duel : duels)
		if (position == duel.position) return duel;
	return duels[0];
}

std::int32_t priceOf(const char* type, std::int32_t purchase) {
	const auto step = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(type, purchase);
	return step ? step->price : 0;
}

std::int32_t meditationsLeft() {
	const auto data = DaoManager::gameDataDao->getGameData();
	return data ? DevilTraining::meditationsLeft(currentPlayer(), *data) : 0;
}

std::string cash(std::int32_t price) {
	return ConfirmBaseView::cashSprite + std::to_string(price);
}

} // namespace

void DevilTrainView::open(const UserDevilTrain& run) {
	const UserDevilTrain shown = run; // a copy: `run` may belong to the screen that closes now
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_DEVIL_TRAIN)) return;
	if (auto* view = main.currentViewAs<DevilTrainView>()) view->userDevilTrain = shown;
}

void DevilTrainView::onStart() {
	if (userDevilTrain.id == 0) userDevilTrain.id = SceneParameters::USER_DEVIL_TRAIN_ID;
	if (!readAgain()) return clickBack();
	SceneParameters::USER_DEVIL_TRAIN_ID = userDevilTrain.id;
	tiwuTimeLabel->ended.add({this, &DevilTrainView::_initTiwuButtons});
	_initView();
}

void DevilTrainView::_initView(bool needStartHint) {
	footballer->_initCell(userDevilTrain.userFootballerId, userDevilTrain.footballerId);
	devilTrain = DaoManager::devilTrainDao->findById(userDevilTrain.currentIndex).value_or(DevilTrain());
	footballerCard = DaoManager::footballerCardDao->getById(userDevilTrain.footballerId).value_or(FootballerCard());
	tollgateCount = DaoManager::devilTrainDao->countAll();
	progressBar->setValue(float(userDevilTrain.currentIndex) / float(tollgateCount));
	progressLabel->setText(interfaceText("devil.progress", userDevilTrain.currentIndex, tollgateCount));
	_initGround();
	_getCurrentTollgateReward();
	trainView->setActive(!userDevilTrain.isStatusTiwu());
	tiwuView->setActive(userDevilTrain.isStatusTiwu());
	if (userDevilTrain.isStatusTiwu())
		_initTiwuView();
	else
		_initTrainView(needStartHint);
}

void DevilTrainView::_initGround() {
	const std::string& position = footballerCard.position;
	ground->setSprite(position == "FW" ? "devilTrain_gate_bg" : "devilTrain_bg");
	midfieldDecoration->setActive(position == "MF" || position == "DF");
	goalkeeperDecoration->setActive(position == "GK");
}

void DevilTrainView::_getCurrentTollgateReward() {
	currentTollgateCoinReward = currentTollgateCashReward = 0;
	for (const RewardDetail& row : DaoManager::rewardDetailDao->listByRewardId(devilTrain.tollgateRewardId)) {
		if (row.isGoldReward()) currentTollgateCoinReward = row.amount;
		if (row.isCashReward()) currentTollgateCashReward = row.amount;
	}
}

// Asking the server

// What follows "#" isn't sent. It makes the same press at the next gate, or for the next circle, a request of its own;
// otherwise it would pass for the repetition of one whose answer was lost, and get that answer.
std::string DevilTrainView::here(const Endpoint& url) const {
	return url + "#" + std::to_string(userDevilTrain.currentIndex) + "." + std::to_string(userDevilTrain.filterCount);
}

Routine DevilTrainView::request(Endpoint url, Step then) {
	Answer<VhDataChangeResponse> answer(here(url), {{"userDevilTrainId", std::to_string(userDevilTrain.id)}});
	co_await answer;
	if (!answer->success) {
		_newDayConfirm(*answer);
		co_return;
	}
	MainController::instance().showToastMessage(answer->message);
	readAgain();
	(this->*then)();
}

bool DevilTrainView::readAgain() {
	const auto run = DaoManager::userDevilTrainDao->findById(userDevilTrain.id);
	if (run) userDevilTrain = *run;
	return run.has_value();
}

void DevilTrainView::_newDayConfirm(const VHResponse& response) {
	if (response.isNewDayResponse()) tellThatDayIsOver();
}

void DevilTrainView::tellThatDayIsOver() {
	MainController& main = MainController::instance();
	main.showAlert(interfaceText("devil.trainRest"), interfaceText("common.confirm"),
		{&main, "new day", [&main] {
			 main.gotoView(VHConstanString::VIEW_DEVIL_TRAIN_HOME);
			 // The screen still shows yesterday's runs: the server has reported no change since.
			 PlatformServices::current().refreshUserInfo({&main, "new day", [&main](const LoginResult&) {
															  if (main.currentView())
																  main.currentView()->refreshAfterReload();
														  }});
		 }});
}

void DevilTrainView::clickBack() {
	MainController::instance().gotoView(VHConstanString::VIEW_DEVIL_TRAIN_HOME);
}

void DevilTrainView::answerBackKey() {
	if (previewPanel->isActive())
		closeTiwuRewardPreview();
	else if (passRewardPanel->isActive())
		closePassTollgateRewardView();
	else
		clickBack();
}

// A gate

void DevilTrainView::_initTrainView(bool needStartHint) {
	filtering = false;
	gateCoinLabel->setText(std::to_string(currentTollgateCoinReward));
	gateCashLabel->setText(std::to_string(currentTollgateCashReward));
	const Duel& duel = duelOf(footballerCard.position);
	userSprite->setSprite(duel.user);
	opponentSprite->setSprite(duel.opponent);
	playButton->setLooks(std::string(duel.position) + "_btn");
	playHighlight->setSprite(std::string(duel.position) + "_btn_highlight");
	filterPrice->show("cashCoin", priceOf(BuyTimesCost::DEVIL_FILTER, userDevilTrain.filterCount + 1));
	if (userDevilTrain.isFailed()) {
		_showContinueTrainView();
		_showSelectorsView();
	} else if (needStartHint) {
		start("hint", _showStartHintView());
	}
}

Routine DevilTrainView::_showStartHintView() {
	selectorView->setActive(false);
	startHint->setActive(true);
	startHintLabel->setText(DevilTrain::localized(devilTrain.getDescByPosition(footballerCard.position)));
	co_await seconds(SHOW_START_HINT_TIME);
	_hideStartHintView();
}

void DevilTrainView::hideStartHintView() {
	stop("hint");
	_hideStartHintView();
}

void DevilTrainView::_hideStartHintView() {
	startHint->setActive(false);
	_showSelectorsView();
}

void DevilTrainView::_showSelectorsView() {
	selectorView->setActive(true);
	const auto filtered = userDevilTrain.parseFilterString();
	for (int index = 0; index < int(selectorCells.size()); ++index) {
		DevilTrainSelectorCell& cell = *selectorCells[std::size_t(index)];
		cell.setActive(index < devilTrain.chooseCount && std::ranges::count(filtered, index) == 0);
		if (!cell.isActive()) continue;
		cell.initMyView(index);
		cell.selectHandler = {this, &DevilTrainView::selectCell};
	}
	_makeFirstActiveSelectorCellClicked();
}

void DevilTrainView::_makeFirstActiveSelectorCellClicked() {
	for (const auto& cell : selectorCells)
		if (cell->isOpen()) return cell->clickCell();
}

void DevilTrainView::selectCell(int cellIndex) {
	selectorCells[std::size_t(currentSelectCellIndex)]->resetStatus();
	currentSelectCellIndex = cellIndex;
}

void DevilTrainView::actionTrain() {
	if (userDevilTrain.isFailed())
		_showContinueTrainView(); // the second chance hasn't been paid for yet
	else
		start("request", request(Net::URL_ACTION_DEVIL_TRAIN, &DevilTrainView::_showActionTrainResult));
}

void DevilTrainView::_showActionTrainResult() {
	const Duel& duel = duelOf(footballerCard.position);
	_playTrainAnimation(userDevilTrain.isFailed() ? duel.failed : duel.won);
}

void DevilTrainView::_playTrainAnimation(const char* name) {
	trainAnimationObject->setActive(true);
	trainAnimation->reset();
	dressFigure(*trainAnimation, footballerCard);
	trainAnimation->end.add({this, &DevilTrainView::_trainAnimationEnd});
	trainAnimation->set(0, name, false);
}

void DevilTrainView::_trainAnimationEnd() {
	trainAnimationObject->setActive(false);
	if (userDevilTrain.isFailed())
		_showContinueTrainView();
	else
		_showPassTollgateRewardView();
}

// The run is at the next gate already; what is shown is what this one has brought.
void DevilTrainView::_showPassTollgateRewardView() {
	passRewardPanel->setActive(true);
	passCoinLabel->setText(std::to_string(currentTollgateCoinReward));
	passCashLabel->setText(std::to_string(currentTollgateCashReward));
}

void DevilTrainView::closePassTollgateRewardView() {
	passRewardPanel->setActive(false);
	_initView();
}

void DevilTrainView::_showContinueTrainView() {
	MainController& main = MainController::instance();
	const User user = currentPlayer();
	const std::int32_t bought = user.todayDevilTrainContinueCount;
	const std::int32_t left = currentAllowances().devilTrainContiuneTimes - bought;
	const Handler<> decline{this, &DevilTrainView::giveUpContinueTrain};
	if (left <= 0) return main.showAlert(interfaceText("devel.tiwuTimesUp"), interfaceText("common.confirm"), decline);
	const std::string price = cash(priceOf(BuyTimesCost::DEVIL_TRAIN, bought + 1));
	main.showConfirm(interfaceText("devil.buyConfirm", price, user.vipLevel, left), interfaceText("common.yes"),
		interfaceText("common.no"), {this, &DevilTrainView::continueTrain}, decline);
}

void DevilTrainView::continueTrain() {
	start("request", request(Net::URL_CONTINUE_DEVIL_TRAIN, &DevilTrainView::_reinitViewWithoutStartHint));
}

void DevilTrainView::giveUpContinueTrain() {
	start("request", request(Net::URL_GIVE_UP_CONTINUE_DEVIL_TRAIN, &DevilTrainView::_reinitViewWithoutStartHint));
}

void DevilTrainView::filterSelectors() {
	if (filtering) return;
	if (userDevilTrain.isFailed()) return _showContinueTrainView(); // the second chance comes first
	MainController& main = MainController::instance();
	if (!currentAllowances().canDevilTrainFilter) {
		const auto needed = DaoManager::vipConfigDao->limitByCanDevilTrainFilter();
		return main.showToastMessage(interfaceText("devil.notVip", needed.value_or(VipConfig()).level));
	}
	if (!DevilTraining::canFilter(devilTrain, userDevilTrain))
		return main.showToastMessage(interfaceText("devil.canNotFilter"));
	filtering = true;
	const std::string price = cash(priceOf(BuyTimesCost::DEVIL_FILTER, userDevilTrain.filterCount + 1));
	main.showConfirm(interfaceText("devil.filterConfirm", price), interfaceText("common.yes"),
		interfaceText("common.no"), {this, "filter", [this] { start("request", filter()); }},
		{this, "keep", [this] { filtering = false; }});
}

Routine DevilTrainView::filter() {
	Answer<FilterDevilTrainResponse> answer(
		here(Net::URL_FILTER_DEVIL_TRAIN), {{"userDevilTrainId", std::to_string(userDevilTrain.id)}});
	co_await answer;
	filtering = false;
	if (!answer->success) {
		_newDayConfirm(*answer);
		co_return;
	}
	readAgain();
	const auto gone = std::size_t(answer->data.filterPosition);
	if (gone < selectorCells.size()) selectorCells[gone]->filter();
	_reinitViewWithoutStartHint();
	_makeFirstActiveSelectorCellClicked();
}

void DevilTrainView::giveUpTrain() {
	MainController::instance().showConfirm(interfaceText("devil.giveUpConfirm"),
		{this, "give up",
			[this] { start("request", request(Net::URL_GIVE_UP_DEVIL_TRAIN, &DevilTrainView::clickBack)); }});
}

// The meditation

void DevilTrainView::_initTiwuView() {
	const bool passedAll = userDevilTrain.currentIndex == tollgateCount;
	tiwuHintLabel->setText(interfaceText(passedAll ? "devil.finalTip" : "devil.tip"));
	tiwuCountLabel->setText(std::to_string(meditationsLeft()));
	_initTiwuButtons();
	_showCurrentTollgateRewards();
}

void DevilTrainView::_initTiwuButtons() {
	const bool isOver = userDevilTrain.isCanReceive();
	receiveTiwuRewardButton->setActive(isOver);
	tiwuButton->setActive(!isOver);
	tiwuButton->setUsable(!userDevilTrain.isTiwuing());
	tiwuTimeLabel->setActive(userDevilTrain.isTiwuing());
	if (userDevilTrain.isTiwuing()) tiwuTimeLabel->countTo(engine::DateTime::parse(userDevilTrain.tiwuEndTimeString));
}

void DevilTrainView::_showCurrentTollgateRewards() {
	resetGrid(*currentTiwuRewardGrid);
	for (const RewardDetail& row : DaoManager::rewardDetailDao->listByRewardId(devilTrain.tiwuRewardId))
		Layout::create<TiwuRewardDetailCell>("Prefabs/tiwuRewardDetailCell", &currentTiwuRewardGrid->node())
			.initCell(row, userDevilTrain.footballerId);
}

void DevilTrainView::tiwu() {
	if (meditationsLeft() > 0)
		start("request", request(Net::URL_TIWU, &DevilTrainView::_initView));
	else
		offerTiwu("devil.canNotTiwu");
}

void DevilTrainView::addTiwuCount() {
	offerTiwu("devel.tiwuTimesUp");
}

void DevilTrainView::offerTiwu(const char* soldOutKey) {
	MainController& main = MainController::instance();
	const User user = currentPlayer();
	const std::int32_t left = currentAllowances().tiwuMaxTimes - user.todayBuyTiwuCount;
	if (left <= 0) return main.showToastMessage(interfaceText(soldOutKey));
	const std::string price = cash(priceOf(BuyTimesCost::TIWU, user.todayBuyTiwuCount + 1));
	main.showConfirm(interfaceText("devil.buyTiwuConfirm", price, user.vipLevel, left),
		{this, "buy", [this] { start("request", request(Net::URL_ADD_TIWU_COUNT, &DevilTrainView::_initView)); }});
}

void DevilTrainView::receiveTiwuReward() {
	start("request", TiwuRewardView::receive(userDevilTrain.id, {this, &DevilTrainView::_afterReceiveTiwuReward}));
}

void DevilTrainView::_afterReceiveTiwuReward() {
	if (readAgain())
		_initView();
	else
		tellThatDayIsOver();
}

void DevilTrainView::showTiwuRewardPreview() {
	previewPanel->setActive(true);
	previewGrid->initPosition = userDevilTrain.currentIndex - 1;
	previewGrid->fill<TiwuRewardPreviewCell>("Prefabs/tiwuRewardPreviewCell", DaoManager::devilTrainDao->listAll(),
		[this](TiwuRewardPreviewCell& cell, const DevilTrain& gate, int) {
			cell.initCell(gate, gate.id == userDevilTrain.currentIndex, userDevilTrain.footballerId);
		});
}
