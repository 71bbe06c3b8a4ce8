#include "game/app/MainController.h"

#include "game/app/VHConstanString.h"
#include "game/app/display/CardPictures.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/overlays/DescriptionView.h"
#include "game/app/overlays/GreatMoment.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/rewards/RewardAnimationView.h"
#include "game/app/roles/ChatScreen.h"
#include "game/app/roles/HomeScreen.h"
#include "game/app/services/MusicManager.h"
#include "game/app/services/TriggeredEvent.h"
#include "game/app/services/UntoldDraw.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/app/widgets/Price.h"
#include "game/app/widgets/WalletBar.h"
#include "game/data/App.h"
#include "game/data/SceneParameters.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/UserDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardSum.h"
#include "game/data/time/GameTime.h"
#include "game/net/SyncUtil.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"

#include <algorithm>

using engine::Clock;
using engine::Device;

BOUND_MEMBERS(MainController, screens, tutorial)
BOUND_HANDLERS(MainController)

namespace {

MainController* present = nullptr;

} // namespace

MainController& MainController::instance() {
	if (!present) throw std::logic_error("the game has not started");
	return *present;
}

bool MainController::exists() {
	return present;
}

void MainController::onCreate() {
	present = this;
	if (GuidedTutorial::create) tutorialController = &GuidedTutorial::create(*tutorial);
	Device::onPause.add({this, &MainController::applicationPause});
	Device::onResume.add({this, &MainController::applicationResume});
	TextInput::anyLoss.add({this, "letters", [this] { showToastMessage(interfaceText("common.noLetters")); }});
	Button::anyClick.add({this, "sound", [](Button& button) {
							  button.sound.empty() ? MusicManager::Instance().playClickSound()
												   : MusicManager::Instance().playMusicEffect(button.sound);
						  }});
}

void MainController::onDestroy() {
	if (present == this) present = nullptr;
}

void MainController::onUpdate() {
	const bool held = isVeiled() || (tutorialController && tutorialController->holdsScreen());
	hasAnswered = engine::Keys::current().wentUp(engine::Key::Escape) && isAnythingOpen();
	backKeyTaken = held || hasAnswered;
	if (!hasAnswered || isVeiled()) return;
	if (descriptionView->isActive())
		hideDescription();
	else if (helpView->isActive())
		helpView->clickClose();
	else if (dialog().isActive())
		dialog().answerBackKey();
	else
		GreatMoment::close();
}

bool MainController::isAnythingOpen() const {
	return descriptionView->isActive() || helpView->isActive() || dialog().isActive() || GreatMoment::isOnShow();
}

// Screens

bool MainController::gotoView(const std::string& viewName) {
	hideDescription();
	return gotoView(viewName, {});
}

bool MainController::gotoView(const std::string& viewName, const std::string& returnBackViewName) {
	if (!mayOpen(viewName)) return false;
	dialog().clickCancel();
	BaseView* view = _addView(viewName);
	if (!view) return false;
	_clearViews(*view);
	history.arrive(viewName, returnBackViewName);
	view->_returnBackView = history.back();
	checkCanShowScrollMessage();
	return true;
}

bool MainController::popView(const std::string& viewName, CloseViewHandler closeHandler) {
	if (!mayOpen(viewName)) return false;
	dialog().clickCancel();
	BaseView* view = _addView(viewName);
	if (!view) return false;
	view->_isPopView = true;
	engine::AlphaTween::begin(view->node(), 0.15f, 1).from = 0; // it can be used while it fades in
	if (closeHandler) view->_closeHandler.add(closeHandler);
	hideOrShowMidPopView();
	checkCanShowScrollMessage();
	return true;
}

bool MainController::canOpen(const std::string& viewName) {
	try {
		VHConstanString::checkLevelLimit(viewName);
		return Layout::exists(layoutFolder + viewName);
	} catch (const LevelLimitException&) {
		return false;
	}
}

bool MainController::mayOpen(const std::string& viewName) {
	try {
		VHConstanString::checkLevelLimit(viewName);
	} catch (const LevelLimitException& limit) {
		showAlert(limit.what());
		return false;
	}
	if (Layout::exists(layoutFolder + viewName)) return true;
	engine::logWarning("there is no screen \"" + viewName + "\"");
	showToastMessage(interfaceText("common.screen.missing"));
	return false;
}

// The new screen on top of the others, or null if its layout describes none.
BaseView* MainController::_addView(const std::string& viewName) {
	Node& node = Layout::create(layoutFolder + viewName, screens.get());
	BaseView* view = node.get<BaseView>();
	if (!view) {
		engine::logError("not found BaseView : " + viewName);
		node.destroy();
		return nullptr;
	}
	node.add<engine::Layer>(); // in front of all levels of the screens below
	view->viewName = viewName;
	_views.push_back(view);
	_currentView = view;
	engine::Touch::current().expectScreen();
	return view;
}

void MainController::_clearViews(const BaseView& except) {
	for (const auto& view : std::exchange(_views, {})) {
		if (view == &except)
			_views.push_back(view);
		else if (view)
			leave(*view);
	}
}

void MainController::leave(BaseView& view) {
	engine::guarded("leaving a screen", [&] { view.leaving(); });
	view.destroy();
}

void MainController::_removeView(BaseView& view) {
	if (!view.isDestroyed()) leave(view);
	if (std::erase_if(_views, [](const auto& open) { return !open; }) == 0) return;
	_currentView = _views.empty() ? nullptr : _views.back();
	engine::Touch::current().expectFirstLook(); // a price may lie below
	hideOrShowMidPopView();
	updateWelcomeReminderStatus();
	checkCanShowScrollMessage();
}

// Screens deep below the one on top are hidden until those above them close.
void MainController::hideOrShowMidPopView() {
	const auto lastBase =
		std::find_if(_views.rbegin(), _views.rend(), [](const auto& view) { return !view->_isPopView; });
	const std::size_t base = lastBase == _views.rend() ? 0 : std::size_t(_views.rend() - lastBase) - 1;
	const std::size_t end = _views.size();
	if (end - base > popViewRetainCount)
		for (std::size_t i = end; i-- > base + 1;) _views[i]->setActive(end - i <= popViewRetainCount);
	else
		for (std::size_t i = base + 1; i + 1 < end; ++i) _views[i]->setActive(true);
}

void MainController::updateWelcomeReminderStatus() {
	if (auto* home = currentViewAs<HomeScreen>()) home->updateReminderStatus();
}

void MainController::refreshTopWalletInfoController() {
	for (const auto& view : std::vector(_views))
		if (view && !engine::guarded("refreshing the wallet", [&] { refreshWallet(*view); })) return;
}

void MainController::playerDataChanged() {
	refreshTopWalletInfoController();
	if (tutorialController && tutorialController->isEnabled()) tutorialController->refreshCheckStatus();
	showTriggeredEventSoon();
}

void MainController::playerLoadedAnew() {
	start("screens anew", showAnew());
}

// Refreshes the screens below the top as well, since the player comes back to them. A screen that is waiting for an
// answer shows that first.
Routine MainController::showAnew() {
	while (isVeiled()) co_await nextFrame();
	if (currentViewAs<NoRefreshView>()) co_return;
	for (const Ref<BaseView>& view : std::vector(_views)) {
		if (view) view->refreshAfterReload();
		if (!view) continue; // it has closed, as what it was about is gone
		for (PaginationGrid* list : view->node().getAllBelow<PaginationGrid>()) list->stay();
	}
	showTriggeredEventSoon();
}

void MainController::gameTablesChanged() {
	VHConstanString::initViewLevelLimit();
}

void MainController::refreshCose(const ListCoseResponse& response) {
	if (auto* chat = currentViewAs<ChatScreen>()) chat->autoRefreshView(response);
}

void MainController::gotoRecharge() {
	gotoView(VHConstanString::VIEW_RECHARGE);
}

void MainController::showRechargeConfirm(const std::string& message) {
	showConfirm(message, {this, "goto recharge", [] { engine::logInfo(">>>>>>goto recharge view"); }});
}

// The course of the game

void MainController::onStart() {
	App::sharedApp.startTime = App::sharedApp.onlineRewardTime = Clock::localTime();
	closeTutorial();
	PlatformServices::current().begin(node());
	popView(VHConstanString::VIEW_LOGIN);
	if (!isPlayerReadable) showAlert(interfaceText("storage.lost"));
	start("countDown", countDown());
}

Routine MainController::countDown() {
	engine::DateTime told = GameTime::instance().currentTime();
	const auto step = [&] {
		// A new day brings new tasks, and a new hour new invitations on the home screen. Whoever keeps playing learns
		// of them as after a pause, but not during a match.
		const engine::DateTime now = GameTime::instance().currentTime();
		const bool isNewHour = now.hour() != told.hour() && currentViewAs<HomeScreen>();
		if ((isNewHour || now.date() != told.date()) && currentView() && !currentViewAs<NoRefreshView>() &&
			currentView()->viewName != VHConstanString::VIEW_QIUCHANG) {
			told = now;
			recordPlayTime();
			start("resume", resume());
		}
		const CountdownResult result = GameTime::instance().countDown();
		if (result.pvePowerChange || result.pvpPowerChange) refreshTopWalletInfoController();
		if (BaseView* view = currentView())
			view->_autoRefreshRecruitTime(result.primarySecond, result.middleSecond, result.seniorSecond);
	};
	for (;; co_await seconds(0.5)) engine::guarded("the countdown", step); // an error doesn't stop the clocks
}

void MainController::refreshWallet(BaseView& view) {
	view._autoRefreshWalletInfoController();
	for (WalletBar* wallet : view.node().getAllBelow<WalletBar>()) wallet->refresh();
	for (Price* price : view.node().getAllBelow<Price>()) price->refresh();
}

void MainController::openTutorial() {
	if (tutorialController) tutorialController->setEnabled(true);
}

void MainController::closeTutorial() {
	if (tutorialController) tutorialController->setEnabled(false);
}

void MainController::handleLoginResult(const LoginResult& result) {
	accountText.clear(); // the account may be another one even if its team couldn't be loaded
	if (!result.success) return showToastMessage(result.errorMessage);
	closeTutorial(); // of whoever played before
	const auto user = DaoManager::userDao->currentUser();
	if (!result.userInit) {
		gotoView(VHConstanString::VIEW_TEAM_INIT);
	} else if (user && user->piantou) {
		openTutorial();
		PlatformServices::current().submitChannelExtendData();
		gotoView(VHConstanString::VIEW_WELCOME);
		UntoldDraw::tell();
		showTriggeredEventSoon(); // the game may have ended before it was shown
	} else {
		SceneParameters::is_PIANTOU_1 = true;
		SceneParameters::PIANTOU_STEP = 0;
		gotoView(VHConstanString::VIEW_PIANTOU);
	}
}

void MainController::showLoadingProgress(
	LoadingProgressScreen::ProgressFinish progressFinish, LoginCallback resultDelegate) {
	if (currentViewAs<LoadingProgressScreen>()) currentView()->_clickClose();
	if (auto* progress = popViewAs<LoadingProgressScreen>("loadingViewProgress"))
		progress->init(progressFinish, resultDelegate);
}

void MainController::loadingProgressFinish(const LoginResult& result) {
	if (auto* progress = currentViewAs<LoadingProgressScreen>()) progress->loadDataFinish(result);
}

void MainController::changeLoadingSpeed(std::int32_t speed) {
	if (auto* progress = currentViewAs<LoadingProgressScreen>()) progress->changeSpeed(speed);
}

void MainController::showRewardAnimation(std::int64_t rewardId, float delay) {
	const auto details = DaoManager::rewardDetailDao->listByRewardId(rewardId);
	if (!details.empty()) showRewardAnimation(details, delay);
}

void MainController::showRewardAnimation(const std::vector<std::int64_t>& rewardIds, float delay) {
	std::vector<RewardDetail> merged;
	for (const std::int64_t id : rewardIds)
		for (const RewardDetail& detail : DaoManager::rewardDetailDao->listByRewardId(id)) addReward(merged, detail);
	if (!merged.empty()) showRewardAnimation(merged, delay);
}

void MainController::showRewardAnimation(const std::vector<RewardDetail>& rewardDetails, float delay) {
	if (auto* popup = popViewAs<RewardAnimationView>(VHConstanString::VIEW_REWARD_ANIMATION))
		popup->init(rewardDetails, delay);
}

MainController& startGame() {
	engine::setLanguage(App::DEFAULT_LANGUAGE);
	EncodeUtil::encode(""); // creates its key now: the disk may be full by the end of the first match
	const bool isPlayerReadable = DaoManager::initDao(SyncUtil::takeOverFormerChanges);
	composeCardPictures();
	MainController& main = Layout::create<MainController>("Prefabs/scene");
	main.isPlayerReadable = isPlayerReadable;
	return main;
}
