#pragma once

#include "engine/layout/Placement.h"
#include "game/app/BaseView.h"
#include "game/app/widgets/Countdown.h"
#include "game/app/widgets/Price.h"
#include "game/data/config/GameData.h"
#include "game/net/Answer.h"
#include "game/net/responses/Endless.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// The endless challenge: a tower climbed floor by floor, five to a page, each guarded by a captain. The server keeps
// track of the climb; the screen shows what it last said.
class EndlessPveView : public BaseView, public engine::FollowsScreen {
public:
	static constexpr int PAGE_CELL_COUNT = 5;
	static constexpr float NORMAL_WIDTH = 1024, NORMAL_HEIGHT = 768;

	void refreshAfterReload() override;
	void followScreen() override;

	bool canVipSkip() const; // the floor that the player stands on
	void clickVipPass();
	void sweepComplete(const UserEndless& endless, const std::vector<EndlessTollgateReward>& rewards);
	void userEndlessChange(const UserEndless& endless); // yesterday's reward was collected

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(EndlessPveView, retry, scrollView, table, sliderView, skipButton, challengeRemainTimesLabel,
		captainNickNameLabel, captainNameLabel, captainDesLabel, desObject, restartRoundObject, roundNotPassObject,
		angerButtonObject, countDownConfirm, countDownTimeLabel, completeSweepCashLabel, asideTitle, aside,
		captainSprite, secondStepObject, secondStepDes, secondStepButtonLabel, failedButtonsObject, restartButton,
		restartButtonLabel, continueCashLabel, bubble, bubbleTail, rankRedPoint)
	HANDLERS(EndlessPveView, loadHome, clickPraise, clickScorn, clickProvoke, clickFullAngerPass,
		startGameOrClearResult, continueEndless, finishCurrentRound, clickSweep, clickCompeleteSweep, clickWaitSweep,
		clickRank, clickReward, showHelp)

	Routine loadHome();
	// Sends what the player does, and shows the outcome.
	template <class Response>
	Routine ask(std::string url, FormFields form = {}, bool redrawsAnyway = false);

	void reInitView(bool asks = true); // `asks`: after a defeat, whether to go on
	Routine initView();
	void initAngerAndSweepCount();
	void showAngerPanel();
	void displayNormalOrResultAside(std::int32_t floor);
	void initGrid(std::int32_t floor);
	void showSweepConfirm();
	void showSweepPrice();
	void showMatchLoseDialog();
	void showRewardAnimation();
	std::int32_t shownFloor() const;
	std::optional<std::int32_t> continuePrice() const;
	std::int32_t secondChances() const; // how many can still be bought today

	void toTriggerEndless(const char* eventType);
	void clickPraise();
	void clickScorn();
	void clickProvoke();
	void clickFullAngerPass();
	Routine startGameOrClearResult();
	void continueEndless();
	void finishCurrentRound();
	void clickSweep();
	void clickCompeleteSweep();
	void clickWaitSweep() { _clickClose(); }
	void clickRank();
	void clickReward();
	void showHelp();

	std::optional<UserEndless> userEndless; // none before the first answer
	PvpUser pvpUser;                        // the player's entry in the ranking
	std::vector<PvpUser> topPvpUsers;
	std::vector<EndlessTollgateReward> endlessTollgateRewards; // to be shown
	GameData gameData;
	std::int32_t remainChallengeTime = 0; // rounds left today
	float asideSpread = 0;
	std::int64_t completeSweepCashAmount = 0;
	std::int64_t loadedTimeSeconds = 0, todayLeftSeconds = 0; // time of the first answer, and what was left of its day

	Ref<Node> retry; // in case there is no answer
	Ref<ScrollView> scrollView;
	Ref<Grid> table; // the pages
	Ref<Node> asideTitle, aside, desObject;
	Ref<Sprite> captainSprite, bubble, bubbleTail;
	Ref<Label> captainNickNameLabel, captainNameLabel, captainDesLabel, challengeRemainTimesLabel;
	Ref<Node> rankRedPoint;

	// One of these is shown; the anger bar goes with the first and the third.
	Ref<Node> roundNotPassObject, secondStepObject, failedButtonsObject, restartRoundObject;
	Ref<Label> secondStepDes, secondStepButtonLabel, restartButtonLabel;
	Ref<Button> restartButton, skipButton;
	Ref<Price> continueCashLabel;
	Ref<Node> angerButtonObject;
	Ref<ProgressBar> sliderView;

	Ref<Node> countDownConfirm; // a sweep is under way
	Ref<Countdown> countDownTimeLabel;
	Ref<Price> completeSweepCashLabel;
};
