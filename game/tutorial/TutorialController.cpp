#include "game/tutorial/TutorialController.h"

#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/GreatMoment.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/database/OneStep.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/User.h"
#include "game/data/player/UserTutorialDao.h"
#include "game/data/rules/DevilTraining.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/data/squad/UserSpallDao.h"
#include "game/net/ListField.h"
#include "game/net/Outbox.h"
#include "game/tutorial/TutorialView.h"

#include <algorithm>
#include <utility>

namespace {

using Names = VHConstanString;

constexpr std::int64_t firstTollgate = 50101; // of the campaign

const bool installed = (
	GuidedTutorial::create = [](Node& parent) -> GuidedTutorial& { return parent.add<TutorialController>(); }, true);

std::string currentScreen() {
	const BaseView* view = MainController::instance().currentView();
	return view ? view->viewName : "";
}

bool isMatch(const std::string& screen) {
	return screen == Names::VIEW_GAME_READY || screen == Names::VIEW_QIUCHANG || screen == Names::VIEW_GAME_HALF;
}

// Whether it shows what the player has just won.
bool isResult(const std::string& screen) {
	return screen == Names::VIEW_GAME_RESULT || screen == Names::VIEW_SWEEP_RESULT ||
		screen == Names::VIEW_REWARD_ANIMATION;
}

} // namespace

// Switching on and off

void TutorialController::onCreate() {
	setEnabled(false);
}

void TutorialController::onEnable() {
	zuqiu::MatchLessons::install(this);
	wasLeft = {};
	refreshCheckStatus();
	const std::int64_t player = currentPlayer().id;
	commonOrderTutorials = DaoManager::userTutorialDao->listCommonOrderUnfinished(player);
	qiuchangTutorials = DaoManager::userTutorialDao->listQiuchangUnfinished(player);
	commonDisorderTutorials = DaoManager::userTutorialDao->listCommonDisorderUnfinished(player);
}

void TutorialController::onDisable() {
	zuqiu::MatchLessons::install(nullptr);
	doStopTutorial();
}

// Which one begins

void TutorialController::refreshCheckStatus() {
	const User user = currentPlayer();
	const GameData data = DaoManager::gameDataDao->getGameData().value_or(GameData());
	// Whether the player has been through everything that comes before it in order.
	const auto isNext = [&](std::int32_t type) {
		return DaoManager::userTutorialDao->countOrderUnfinishedBeforeType(type, user.id) == 0;
	};
	const auto reached = [&](std::int32_t level) { return user.level >= level; };
	checkStatus = {
		true,
		isNext(1),
		isNext(2),
		reached(data.recruitActiveLevel),
		isNext(4) && DaoManager::userFootballerDao->countNormalFootballers() > 0,
		isNext(5) && DaoManager::userLegendTollgateDao->getNextLegendTollgate(firstTollgate).has_value(),
		isNext(6),
		reached(data.fbUpgradeActiveLevel),
		isNext(8),
		reached(data.equipActiveLevel) && !DaoManager::userEquipmentDao->rows().empty(),
		reached(data.skillActiveLevel),
		reached(data.businessActiveLevel),
		reached(data.pveEliteActiveLevel) && DaoManager::userLegendTollgateDao->checkUnlockEliteTollgate(),
		isNext(13),
		reached(data.spallActiveLevel) && DaoManager::userSpallDao->countAll() > 0,
		reached(data.trainActiveLevel),
		reached(data.auctionActiveLevel) && !DaoManager::userPropDao->listUserAuctionProp().empty(),
		reached(data.rankActiveLevel) && user.pvpPower >= data.rankingPvpPower,
		reached(data.endlessActiveLevel),
		reached(data.arenaActiveLevel),
		false, // 20 to 24: the match reports them
		false,
		false,
		false,
		false,
		reached(data.selectForeignAidLevel),
		reached(data.devilTrainActiveLevel) && DevilTraining::runsLeft(user, data) > 0,
		reached(data.yuanfenActiveLevel) && DaoManager::userYuanfenStoneDao->countAll() > 0,
	};
}

void TutorialController::onUpdate() {
	if (commonOrderTutorials.empty() && qiuchangTutorials.empty() && commonDisorderTutorials.empty())
		return setEnabled(false);
	const std::string screen = currentScreen();
	if (isDoingTask()) return watchOver(screen);
	if (MainController::instance().isVeiled()) return; // a match may be about to begin
	if (isTimeToSpeak(screen))
		triggerFirst(commonOrderTutorials, 1) || triggerFirst(commonDisorderTutorials, commonDisorderTutorials.size());
	else if (screen == Names::VIEW_QIUCHANG)
		triggerFirst(qiuchangTutorials, qiuchangTutorials.size());
}

// Nobody talks during a match. After a match, a sweep or a present, the player gets to enjoy the result first, and to
// hear of an event that it may have triggered.
bool TutorialController::isTimeToSpeak(const std::string& screen) {
	constexpr int applause = 5 * engine::Stage::framesPerSecond;
	if (screen == Names::VIEW_EVENT_TRIGGER_VIEW || GreatMoment::isOnShow()) return false;
	framesOnResult = isResult(screen) ? framesOnResult + 1 : 0;
	return !isMatch(screen) && (framesOnResult == 0 || framesOnResult > applause);
}

// Players are free to leave the path that a script shows. Back home they find its beginning again; if they come home
// without it a second time, it leaves them in peace until the next login.
void TutorialController::watchOver(const std::string& screen) {
	constexpr int patience = 30; // frames in which a screen may still be on its way
	const UserTutorial& row = _currentTutorialView->userTutorial;
	const bool isHome = !holdsScreen() && !MainController::instance().isVeiled() && screen == Names::VIEW_WELCOME;
	framesAstray = isHome ? framesAstray + 1 : 0;
	const bool isAstray = framesAstray > patience;
	const bool isInTheWay = isMatch(screen) && row.mainType != UserTutorial::DURING_MATCH;
	if (!isAstray && !isInTheWay) return;
	if (row.finished || (isAstray && std::exchange(wasLeft[std::size_t(row.tutorialType)], true)))
		doStopTutorial();
	else
		closeScript();
}

// Begins the first that can begin among the `tried` ones at the front.
bool TutorialController::triggerFirst(Rows& rows, std::size_t tried) {
	const auto end = rows.begin() + std::ptrdiff_t(std::min(tried, rows.size()));
	const auto row = std::find_if(rows.begin(), end, [&](const auto& row) { return checkTriggerTutorial(row); });
	if (row == end) return false;
	if (triggerTutorial(*row)) return true;
	rows.erase(row); // there is no script for it: not again in this run
	return false;
}

bool TutorialController::checkTriggerTutorial(const UserTutorial& row) const {
	if (row.tutorialType < 0 || std::size_t(row.tutorialType) >= TYPES) return false;
	if (!checkStatus[std::size_t(row.tutorialType)]) return false;
	if (row.tutorialType == 4 || row.tutorialType == 5) return currentScreen() == Names::VIEW_WELCOME;
	if (row.tutorialType == 15) return currentScreen() == Names::VIEW_TRAIN_LIST;
	return true;
}

bool TutorialController::triggerTutorial(const UserTutorial& row) {
	const std::string layout = "Prefabs/tutorial/tutorial_" + std::to_string(row.tutorialType);
	Node* script = Layout::exists(layout) ? &Layout::create(layout, &node()) : nullptr;
	TutorialView* view = script ? script->get<TutorialView>() : nullptr;
	if (!view) {
		engine::logInfo("not found tutorialView : " + std::to_string(row.tutorialType));
		if (script) script->destroy();
		return false;
	}
	view->userTutorial = row;
	view->_endHandler.add({this, &TutorialController::endCurrentTutorial});
	view->_stopHandler.add({this, &TutorialController::stopTutorial});
	_currentTutorialView = view;
	MainController::instance().checkCanShowScrollMessage();
	return true;
}

bool TutorialController::holdsScreen() const {
	return _currentTutorialView && _currentTutorialView->isPointing();
}

// The end of one

void TutorialController::endCurrentTutorial(bool autoStopTutorial) {
	if (!_currentTutorialView) return;
	UserTutorial& row = _currentTutorialView->userTutorial;
	row.finished = true;
	inOneStep([&] {
		DaoManager::userTutorialDao->update(row);
		tellServer();
	});
	refreshCheckStatus();
	if (autoStopTutorial) stopTutorial(false);
	Outbox::sendQuietly();
}

void TutorialController::stopTutorial(bool rightNow) {
	if (!rightNow) return start("stopSoon", stopSoon());
	const bool heldScreen = holdsScreen();
	doStopTutorial();
	onUpdate(); // if another one follows, the screen doesn't light up in between
	if (heldScreen && _currentTutorialView) _currentTutorialView->holdScreen();
}

// Leaves time for the script's last handlers, and for what it has put back to be on its screen again.
Routine TutorialController::stopSoon() {
	co_await nextFrame();
	co_await nextFrame();
	stopTutorial(true);
}

void TutorialController::doStopTutorial() {
	if (_currentTutorialView)
		for (Rows* rows : {&commonOrderTutorials, &qiuchangTutorials, &commonDisorderTutorials})
			std::erase_if(*rows, [&](const auto& row) { return row.id == _currentTutorialView->userTutorial.id; });
	closeScript();
}

void TutorialController::closeScript() {
	stop("stopSoon");
	framesAstray = 0;
	if (!_currentTutorialView) return;
	const bool isInMatch = _currentTutorialView->userTutorial.mainType == UserTutorial::DURING_MATCH;
	_currentTutorialView->downButtons();
	_currentTutorialView->destroy();
	_currentTutorialView = nullptr;
	// Whoever tapped its last words away may tap on. In a match, though, the next press may be the sprint.
	if (!isInMatch) engine::Touch::current().expectFirstLook();
	MainController::instance().checkCanShowScrollMessage();
}

// Everything the player has been through. The server gets it even if the game is closed now, so nothing is repeated.
void TutorialController::tellServer() {
	engine::FormFields finished;
	for (const UserTutorial& row : DaoManager::userTutorialDao->listAllFinished(currentPlayer().id))
		finished.emplace_back(listField("ids", finished.size()), std::to_string(row.id));
	Outbox::put("tutorials", Net::URL_TUTORIAL_FINISH, finished);
}
