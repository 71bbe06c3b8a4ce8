#include "game/screens/home/OnlineRewardWindow.h"

#include "game/app/MainController.h"
#include "game/app/display/ButtonChangeUtils.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/App.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/task/UserOnlineReward.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"

#include <algorithm>

using engine::Clock;

BOUND_MEMBERS(OnlineRewardWindow, receiveButton, receiveButtonLabel, rewards)
BOUND_HANDLERS(OnlineRewardWindow, clickReceive, closeMyWindow)

double OnlineRewardWindow::secondsUntil(const UserOnlineReward& reward) {
	if (reward.finished) return 0;
	return std::max(0.0, App::sharedApp.onlineRewardTime + reward.target * 60.0 - Clock::localTime());
}

std::string OnlineRewardWindow::countdownText(double seconds) {
	const auto whole = engine::roundToZero(seconds);
	return engine::formatText("{0:00}:{1:00}", whole / 60 % 60, whole % 60);
}

void OnlineRewardWindow::initView(const UserOnlineReward* reward) {
	uOnlineReward = reward;
	if (!reward) return closeMyWindow();
	start("countDown", countDown());
	const auto items = DaoManager::rewardDetailDao->listByRewardId(reward->rewardId);
	for (std::size_t i = 0; i < rewards.size(); ++i) {
		rewards[i]->setActive(i < items.size());
		if (i < items.size()) rewards[i]->initCell(items[i]);
	}
}

Routine OnlineRewardWindow::countDown() {
	while (const double left = secondsUntil(*uOnlineReward)) {
		ButtonChangeUtils::changeToDisabledButton(*receiveButton, receiveButtonLabel.get(), countdownText(left), false);
		co_await seconds(0.5);
	}
	ButtonChangeUtils::changeToNormalButton(
		*receiveButton, *receiveButtonLabel, interfaceText("common.receive"), false);
}

// The home screen's own countdown, which ends at the same time, marks the reward as finished.
void OnlineRewardWindow::clickReceive() {
	if (uOnlineReward && uOnlineReward->finished)
		MainController::instance().start(receive(this, uOnlineReward->id, uOnlineReward->rewardId));
}

// Runs on the main controller, since the next reward counts from now on even if the player has left the home screen.
Routine OnlineRewardWindow::receive(Ref<OnlineRewardWindow> window, std::int64_t id, std::int64_t rewardId) {
	Answer<VhDataChangeResponse> received(Net::URL_RECEIVE_ONLINE_REWARD, {{"id", engine::toText(id)}});
	co_await received;
	if (!received->success) {
		engine::logWarning("receive online reward failed : " + received->message);
		co_return;
	}
	App::sharedApp.onlineRewardTime = Clock::localTime();
	if (!window) co_return;
	MainController::instance().showRewardAnimation(rewardId, 0);
	window->closeMyWindow();
	std::exchange(window->refreshHandler, {})();
}
