#pragma once

#include "game/app/BaseView.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/HomeScreen.h"
#include "game/data/competition/League.h"
#include "game/data/task/UserOnlineReward.h"

#include <optional>

class LabaAnimation;
class OnlineRewardWindow;
class WalletBar;
struct User;

// The home screen: the club's town, from which every feature is reached. It shows who the player is, what waits for
// them and when the next present is due. Whatever it opens on top of itself refreshes it on closing.
class WelcomeController : public BaseView, public HomeScreen {
public:
	void initView();
	void updateReminderStatus() override; // unread mail
	void clickNews() override;

	void refreshAfterReload() override { initView(); }
	void _autoRefreshWalletInfoController() override;
	void _autoRefreshRecruitTime(double primarySecond, double middleSecond, double seniorSecond) override;
	void answerBackKey() override;

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BOUND(WelcomeController)

	// The buttons. What opens in place of this screen:
	void goToMatch() { go(VHConstanString::VIEW_MATCH); }
	void goToTransferMarket() { go(VHConstanString::VIEW_RECRUIT); }
	void goToTrainCamp() { go(VHConstanString::VIEW_TRAIN); }
	void goToTeam() { go(VHConstanString::VIEW_TEAM); }
	void goToBusinessBuilding() { go(VHConstanString::VIEW_BUSINESS); }
	void goToSpall() { go(VHConstanString::VIEW_SYNTHETIZE_SPALL); }
	void goToEquipment();
	void goToActivity() { go(VHConstanString::VIEW_ACTIVITY); }
	void goToRecharge() { go(VHConstanString::VIEW_RECHARGE); }
	void goToDataRanking() { go(VHConstanString::VIEW_DATA_RANKING); }
	void gotoLeagueHome() { go(VHConstanString::VIEW_LEAGUE_HOME); }
	void clickYuanfen();
	void clickEndlessPve() { go(VHConstanString::VIEW_ENDLESS_PVE); }
	void clickFirstRecharge();
	void clickCashShop() { go(VHConstanString::VIEW_CASH_SHOP); }
	void clickIllustratedHandbook() { go(VHConstanString::VIEW_ILLUSTRATED_HANDBOOK); }
	void clickPvp() { go(VHConstanString::VIEW_PVP); }
	void clickSign() { go(VHConstanString::VIEW_SIGN_IN); }
	void clickDevilTrain() { go(VHConstanString::VIEW_DEVIL_TRAIN_HOME); }
	void clickTollgate(); // the chapter that the player has reached
	// What opens on top:
	void clickFormation();
	void clickPackage() { popAndRefresh(VHConstanString::VIEW_PROP_LIST); }
	void clickSetting() { popAndRefresh(VHConstanString::VIEW_SETTING); }
	void clickFriend() { popAndRefresh(VHConstanString::VIEW_FRIEND); }
	void clickAchievement() { popAndRefresh(VHConstanString::VIEW_DAILY_TASK); }
	void clickSevenDayReward() { popAndRefresh(VHConstanString::VIEW_SEVEN_DAY_LOGIN_VIEW); }
	void clickCose();
	void clickMail();
	void clickStrategy();
	// What belongs to this screen:
	void clickOnlineReward();
	void clickSystem();
	void clickBox();

	static bool go(const char* viewName);
	void popAndRefresh(const char* viewName);
	Routine showFormation();

	void showHeader(const User& user);
	void showLeague();
	Routine refreshLeagueTime(League league);
	Routine initFinger();

	void _initOnlineRrward();
	Routine refreshTime();
	bool isOnlineRewardUntold() const;
	Routine finishOnlineReward();

	void _initRedPoint();
	void updateNewsReminder();
	void showBoxBadge(bool shown);

	void initDynamicButtons();
	void turnArrows();
	void systemMenuStands();
	void boxMenuStands();

	Ref<Sprite> iconBgSprite, iconSprite;
	Ref<Label> levelLabel, nameLabel, vipLevelLabel, fightCapacityLabel;
	Ref<ProgressBar> expSlider;
	Ref<WalletBar> walletInfoController;

	// The red dots.
	Ref<Node> mailReminder, taskRedPoint, friendRedPoint, activityRedPoint, firstRechargeRedPoint, signRedPoint,
		sevenDaysRedPoint, onlineRewardRedPoint, endlessRedPoint, propRedPoint, recruitRedPoint, spallRedPoint,
		businessRedPoint, equipmentRedPoint, formationRedPoint, systemRedPoint, boxRedPoint, devilTrainRedPoint,
		newsRedPoint, yuanfenRedPoint;
	bool isFreeRecruitDue = false; // by the clock

	Ref<Button> firstRechargeButton;
	Ref<Node> newsButton, leagueButton;
	Ref<Label> leagueCountDown;
	Ref<Node> tutorialFinger; // shows new players the way to the campaign
	bool showNewsbtn = false;

	// The present for staying in the game.
	Ref<Node> onlineRewardButton;
	Ref<Label> onlineRewardCountDownLabel;
	Ref<OnlineRewardWindow> onlineRewardWindow;
	std::optional<UserOnlineReward> currentUserOnlineReward; // none when all were received

	// The box: presents behind a lid that slides open to the right.
	Ref<Node> boxButton, sevenDayRewardButton;
	Ref<Node> boxNormalSpriteObj, boxAnimationObj; // the lid, still or shaking
	Ref<Node> boxOpenMenu, boxOpenTip;
	Ref<Sprite> dynamicBgSprite;
	float dynamicWidth = 0;
	bool openBox = false, boxMenuRunning = false;

	// The rest of the club's office, which slides up from below.
	Ref<Node> systemOpenMenu, systemOpenTip;
	bool openSystem = false, systemMenuRunning = false;
};
