#include "game/screens/home/WelcomeController.h"

#include "game/app/MainController.h"
#include "game/app/services/FingerHint.h"
#include "game/app/services/MusicManager.h"
#include "game/app/services/RedPointUtil.h"
#include "game/app/widgets/WalletBar.h"
#include "game/data/App.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/UserDao.h"
#include "game/data/rules/Recruit.h"
#include "game/data/social/NewsDao.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/task/UserOnlineRewardDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/Outbox.h"
#include "game/net/TypedResponse.h"
#include "game/platform/PlatformUtil.h"
#include "game/screens/home/HomeDoor.h"
#include "game/screens/home/LabaAnimation.h"
#include "game/screens/home/OnlineRewardWindow.h"

#include "engine/core/Log.h"
#include "engine/storage/Preferences.h"

#include <algorithm>
#include <cmath>

using engine::Spring;
using engine::toText;

BOUND_MEMBERS(WelcomeController, iconBgSprite, iconSprite, levelLabel, nameLabel, vipLevelLabel, fightCapacityLabel,
	expSlider, walletInfoController, mailReminder, taskRedPoint, friendRedPoint, activityRedPoint,
	firstRechargeRedPoint, signRedPoint, sevenDaysRedPoint, onlineRewardRedPoint, endlessRedPoint, propRedPoint,
	recruitRedPoint, spallRedPoint, businessRedPoint, equipmentRedPoint, formationRedPoint, systemRedPoint, boxRedPoint,
	devilTrainRedPoint, newsRedPoint, yuanfenRedPoint, newsButton, firstRechargeButton, leagueButton, leagueCountDown,
	tutorialFinger, onlineRewardButton, onlineRewardCountDownLabel, onlineRewardWindow, boxButton, sevenDayRewardButton,
	boxNormalSpriteObj, boxAnimationObj, boxOpenMenu, boxOpenTip, dynamicBgSprite, systemOpenMenu, systemOpenTip)
BOUND_HANDLERS(WelcomeController, goToMatch, goToTransferMarket, goToTrainCamp, goToTeam, goToBusinessBuilding,
	goToSpall, goToEquipment, goToActivity, goToRecharge, goToDataRanking, gotoLeagueHome, clickYuanfen,
	clickEndlessPve, clickFirstRecharge, clickCashShop, clickIllustratedHandbook, clickPvp, clickSign, clickDevilTrain,
	clickTollgate, clickFormation, clickPackage, clickSetting, clickFriend, clickAchievement, clickSevenDayReward,
	clickCose, clickMail, clickStrategy, clickNews, clickOnlineReward, clickSystem, clickBox)

namespace {

constexpr const char* untoldOnlineReward = "untoldOnlineReward";
constexpr int answered = 200;

constexpr float menuStrength = 10;
constexpr float systemOpenY = -257, systemClosedY = -786;
constexpr float boxOpenX = -143; // when closed, the menu is its own width further left
constexpr float firstDynamicX = 63, dynamicStep = 100;

} // namespace

void WelcomeController::onStart() {
	VHConstanString::initViewLevelFromWelcome();
	showNewsbtn = !DaoManager::newsDao->listAll().empty();
	initView();
	MusicManager::Instance().initDefaultBGM();
	MainController::instance().startReceiveScrollMessage();
}

void WelcomeController::onUpdate() {
	turnArrows();
	onlineRewardWindow->isActive() || openSystem || openBox ? closeOnBackKey() : checkAndroidBackPress();
	if (std::exchange(MainController::instance().bShowFormation, false)) start("formation", showFormation());
}

void WelcomeController::answerBackKey() {
	if (onlineRewardWindow->isActive())
		onlineRewardWindow->closeMyWindow();
	else if (openSystem)
		clickSystem();
	else
		clickBox();
}

void WelcomeController::initView() {
	tutorialFinger->setActive(false);
	const auto user = DaoManager::userDao->currentUser();
	if (!user) return;
	walletInfoController->refresh();
	firstRechargeButton->setLooks(user->receiveFirstRechargeReward ? "recharge" : "first_recharge");
	showLeague();
	sevenDayRewardButton->setActive(user->isShowSevenDayLoginReward());
	_initOnlineRrward();
	showHeader(*user);
	updateReminderStatus();
	start("finger", initFinger());
	if (!std::exchange(App::sharedApp.isApplePaymentLoaded, true)) PlatformUtil::reloadApplePaymentObserver();
}

void WelcomeController::showHeader(const User& user) {
	iconBgSprite->setSprite(user.iconBg);
	iconSprite->setSprite(user.icon);
	levelLabel->setText("LV" + toText(user.level));
	expSlider->setValue(levelProgress(user));
	nameLabel->setText(user.teamName);
	vipLevelLabel->setText(toText(user.vipLevel));
	fightCapacityLabel->setText(toText(user.totalFightCapacity));
}

void WelcomeController::_autoRefreshWalletInfoController() {
	if (const auto user = DaoManager::userDao->currentUser()) showHeader(*user);
	_initRedPoint(); // a new day may have begun
}

// Shows the dot as soon as the scouts' page offers a free recruit; the server only reports it with a later answer.
void WelcomeController::_autoRefreshRecruitTime(double primarySecond, double, double seniorSecond) {
	const bool isDue = std::min(primarySecond, seniorSecond) < freeRecruitEarly;
	if (std::exchange(isFreeRecruitDue, isDue) != isDue) _initRedPoint();
}

// Guides new players to the campaign, unless the tutorial already does.
Routine WelcomeController::initFinger() {
	co_await nextFrame();
	for (;; co_await seconds(0.5)) tutorialFinger->setActive(needsFinger());
}

// The league

void WelcomeController::showLeague() {
	const auto league = DaoManager::leagueDao->getActivateLeague();
	if (!league) return;
	leagueButton->setActive(true);
	if (league->qualifierBeginTimeFormate > GameTime::instance().currentTime())
		start("league", refreshLeagueTime(*league));
}

Routine WelcomeController::refreshLeagueTime(League league) {
	for (;; co_await nextFrame()) {
		const double left = league.qualifierBeginTimeFormate - GameTime::instance().currentTime();
		if (left < 0) break;
		const auto minutes = engine::roundToZero(left) / 60;
		leagueCountDown->setText(engine::formatText("{0:00}:{1:00}", minutes / 60 % 24, minutes % 60));
	}
	leagueCountDown->setText(interfaceText("common.league"));
}

// The online reward

void WelcomeController::_initOnlineRrward() {
	showBoxBadge(false);
	currentUserOnlineReward = DaoManager::userOnlineRewardDao->findLatestUnreceivedReward();
	if (isOnlineRewardUntold())
		currentUserOnlineReward->finished = true;
	else
		engine::Preferences::remove(untoldOnlineReward);
	onlineRewardButton->setActive(currentUserOnlineReward.has_value());
	onlineRewardRedPoint->setActive(false);
	if (currentUserOnlineReward)
		start("online reward", refreshTime());
	else
		stop("online reward");
	if (onlineRewardWindow->isActive())
		onlineRewardWindow->initView(currentUserOnlineReward ? &*currentUserOnlineReward : nullptr);
	initDynamicButtons();
	_initRedPoint();
}

Routine WelcomeController::refreshTime() {
	while (const double left = OnlineRewardWindow::secondsUntil(*currentUserOnlineReward)) {
		onlineRewardCountDownLabel->setText(OnlineRewardWindow::countdownText(left));
		co_await seconds(0.5);
	}
	onlineRewardCountDownLabel->setText(OnlineRewardWindow::countdownText(0));
	onlineRewardRedPoint->setActive(true);
	showBoxBadge(true);
	if (!currentUserOnlineReward->finished || isOnlineRewardUntold()) co_await finishOnlineReward();
}

// Its time is up, but the server hasn't been told yet, perhaps since an earlier run of the game.
bool WelcomeController::isOnlineRewardUntold() const {
	return currentUserOnlineReward && engine::Preferences::getInt(untoldOnlineReward) == currentUserOnlineReward->id;
}

// The player may collect the reward whatever becomes of this report; the server decides then. Its answer stores that the
// time is up: after a night asleep it refuses, since the presents begin anew.
Routine WelcomeController::finishOnlineReward() {
	currentUserOnlineReward->finished = true;
	engine::Preferences::setInt(untoldOnlineReward, currentUserOnlineReward->id);
	co_await Outbox::sendNow(Veil::none); // otherwise the answer would restore what was just spent on a screen above
	Answer<VhDataChangeResponse> told(
		Net::URL_FINISH_ONLINE_REWARD, {{"id", toText(currentUserOnlineReward->id)}}, Veil::none);
	co_await told;
	if (told->statusCode == answered) engine::Preferences::remove(untoldOnlineReward);
	if (told->success)
		engine::logInfo("finish online reward success");
	else
		engine::logWarning("finish online reward failed : " + told->message);
}

void WelcomeController::clickOnlineReward() {
	onlineRewardWindow->setActive(true);
	engine::Touch::current().expectDoubleTap(); // a tap beside it closes it
	onlineRewardWindow->initView(currentUserOnlineReward ? &*currentUserOnlineReward : nullptr);
	onlineRewardWindow->refreshHandler.clear();
	onlineRewardWindow->refreshHandler.add({this, &WelcomeController::_initOnlineRrward});
}

// The red dots

void WelcomeController::updateReminderStatus() {
	const auto unread = DaoManager::userMailDao->getUnreadMailCount();
	engine::logInfo("unreadmailCount=" + toText(unread));
	mailReminder->setActive(unread > 0 && MainController::canOpen(VHConstanString::VIEW_MAIL));
}

void WelcomeController::_initRedPoint() {
	const auto user = DaoManager::userDao->currentUser();
	if (!user) return;
	const RedPoint record = RedPointUtil::fetchRedPoint();
	// Nothing behind a door that is still closed gets a dot.
	const auto show = [](const Ref<Node>& point, const char* view, bool waits) {
		point->setActive(waits && MainController::canOpen(view));
	};
	using Views = VHConstanString;
	show(friendRedPoint, Views::VIEW_FRIEND, record.friend_);
	show(equipmentRedPoint, Views::VIEW_EQUIPMENT,
		(record.uniform || record.shoe || record.accessory) && RedPointUtil::showEquipmentRedPoint());
	show(formationRedPoint, Views::VIEW_TEAM_FORMATION, record.gk || record.df || record.mf || record.fw);
	show(taskRedPoint, Views::VIEW_DAILY_TASK, RedPointUtil::showTaskRedPoint());
	show(sevenDaysRedPoint, Views::VIEW_SEVEN_DAY_LOGIN_VIEW, RedPointUtil::showSevenDays(*user));
	show(firstRechargeRedPoint, Views::VIEW_FIRST_RECHARGE, RedPointUtil::showFirstRecharge(*user));
	show(signRedPoint, Views::VIEW_SIGN_IN, RedPointUtil::showSign(*user));
	show(activityRedPoint, Views::VIEW_ACTIVITY, RedPointUtil::showWelcomeActivityRedPoint());
	show(endlessRedPoint, Views::VIEW_ENDLESS_PVE, RedPointUtil::showEndlessRankRedPoint());
	show(propRedPoint, Views::VIEW_PROP_LIST, RedPointUtil::showPropRedPoint());
	show(recruitRedPoint, Views::VIEW_RECRUIT, isFreeRecruitDue || RedPointUtil::showRecruitRedPoint());
	show(spallRedPoint, Views::VIEW_SYNTHETIZE_SPALL, RedPointUtil::shwoSpallRedPoint());
	show(businessRedPoint, Views::VIEW_BUSINESS, RedPointUtil::showBusinessRedPoint());
	show(devilTrainRedPoint, Views::VIEW_DEVIL_TRAIN_HOME, RedPointUtil::showDevilTrainRedPoint());
	show(yuanfenRedPoint, Views::VIEW_YUANFEN_DECORATE, RedPointUtil::showYuanfenRedPoint());
	if (showNewsbtn) updateNewsReminder();
	systemRedPoint->setActive(propRedPoint->isActive() || friendRedPoint->isActive());
	showBoxBadge(boxRedPoint->isActive() || sevenDaysRedPoint->isActive());
	for (HomeDoor* door : node().getAllBelow<HomeDoor>()) door->refresh();
}

void WelcomeController::updateNewsReminder() {
	newsButton->setActive(true);
	const bool unread = RedPointUtil::showNewsRedPoint() && MainController::canOpen(VHConstanString::VIEW_APP_NEWS);
	newsRedPoint->setActive(unread);
	auto* loudspeaker = newsRedPoint->getAbove<LabaAnimation>();
	if (!loudspeaker) return;
	unread ? loudspeaker->startAnimation() : loudspeaker->stopAnimation();
}

void WelcomeController::showBoxBadge(bool shown) {
	boxRedPoint->setActive(shown);
	boxAnimationObj->setActive(shown);
	boxNormalSpriteObj->setActive(!shown);
}

// The two menus

void WelcomeController::initDynamicButtons() {
	int count = 0;
	for (const auto& button : {sevenDayRewardButton, onlineRewardButton}) {
		if (!button->isActive()) continue;
		const Vec3 place = button->position();
		button->setPosition({firstDynamicX + dynamicStep * float(count++), place.y, place.z});
	}
	dynamicWidth = dynamicStep * float(count + 1);
	// The panel lies on its side, at three quarters of its size.
	dynamicBgSprite->setSize({dynamicBgSprite->width(), std::round(dynamicWidth * 4 / 3)});
	dynamicWidth += 20;
	Spring::stop(*boxOpenMenu);
	boxOpenMenu->setPosition({openBox ? boxOpenX : boxOpenX - dynamicWidth, 0, 0});
	if (boxMenuRunning) boxMenuStands();
	boxButton->setActive(count > 0);
}

void WelcomeController::clickSystem() {
	openSystem = !openSystem;
	engine::Touch::current().expectDoubleTap(); // the same button closes it
	systemMenuRunning = true;
	Spring::begin(*systemOpenMenu, {0, openSystem ? systemOpenY : systemClosedY, 0}, menuStrength,
		{this, &WelcomeController::systemMenuStands});
}

void WelcomeController::clickBox() {
	openBox = !openBox;
	engine::Touch::current().expectDoubleTap(); // the same button closes it
	boxMenuRunning = true;
	Spring::begin(*boxOpenMenu, {openBox ? boxOpenX : boxOpenX - dynamicWidth, 0, 0}, menuStrength,
		{this, &WelcomeController::boxMenuStands});
}

// They point the other way when the menu is open.
void WelcomeController::turnArrows() {
	if (systemMenuRunning)
		systemOpenTip->setRotation(
			{(systemOpenMenu->position().y - systemClosedY) / (systemOpenY - systemClosedY) * 180, 0, 0});
	if (boxMenuRunning && dynamicWidth > 0) // 0 until its buttons are in place
		boxOpenTip->setRotation({0, (boxOpenMenu->position().x - boxOpenX + dynamicWidth) / dynamicWidth * 180, 0});
}

void WelcomeController::systemMenuStands() {
	turnArrows();
	systemMenuRunning = false;
}

void WelcomeController::boxMenuStands() {
	turnArrows();
	boxMenuRunning = false;
}

// The buttons

bool WelcomeController::go(const char* viewName) {
	return MainController::instance().gotoView(viewName);
}

void WelcomeController::popAndRefresh(const char* viewName) {
	MainController::instance().popView(viewName, {this, &WelcomeController::initView});
}

void WelcomeController::goToEquipment() {
	SceneParameters::EQUIPMENT_FOOTBALLER_ID = 0;
	go(VHConstanString::VIEW_EQUIPMENT);
}

void WelcomeController::clickYuanfen() {
	SceneParameters::NEW_STONES.clear();
	go(VHConstanString::VIEW_YUANFEN_DECORATE);
}

void WelcomeController::clickFirstRecharge() {
	const auto user = DaoManager::userDao->currentUser();
	go(user && user->receiveFirstRechargeReward ? VHConstanString::VIEW_RECHARGE
												: VHConstanString::VIEW_FIRST_RECHARGE);
}

void WelcomeController::clickTollgate() {
	if (const auto chapter = DaoManager::userLegendChapterDao->getLastUserChapter())
		SceneParameters::PVE_CHAPTER_ID = chapter->id;
	go(VHConstanString::VIEW_LEGEND_MATCH_CHAPTER);
}

void WelcomeController::clickFormation() {
	popAndRefresh(VHConstanString::VIEW_TEAM_FORMATION);
}

// After a lost match the player has followed the advice to look at the formation.
Routine WelcomeController::showFormation() {
	co_await seconds(0.2);
	clickFormation();
}

void WelcomeController::clickCose() {
	engine::logInfo("click cose++++");
	MainController::instance().popView(VHConstanString::VIEW_COSE);
}

void WelcomeController::clickMail() {
	MainController::instance().popView(VHConstanString::VIEW_MAIL);
}

void WelcomeController::clickStrategy() {
	MainController::instance().popView(VHConstanString::VIEW_STRATEGY);
}

void WelcomeController::clickNews() {
	MainController::instance().popView(VHConstanString::VIEW_APP_NEWS, {this, &WelcomeController::updateNewsReminder});
}
