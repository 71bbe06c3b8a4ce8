#include "game/app/activities/ActivityRewardCell.h"

#include "game/app/MainController.h"
#include "game/app/activities/TimedActivityView.h"
#include "game/app/display/ButtonChangeUtils.h"

void ActivityRewardCell::init(const UserActivityDetails& details) {
	userActivityDetails = details;
	rewards->show(details.rewardId);
	initButton();
}

void ActivityRewardCell::initButton() {
	receiveButton->setUsable(userActivityDetails.finished && !userActivityDetails.received);
	receiveButtonLabel->setText(
		interfaceText(userActivityDetails.received ? "common.alreadyReceived" : "common.receive"));
}

void ActivityRewardCell::showWay(const std::string& key) {
	ButtonChangeUtils::changeToRedButton(*receiveButton, *receiveButtonLabel, interfaceText(key), false);
	receiveButtonLabel->color = {1, 1, 1, 1};
}

Routine ActivityRewardCell::receiveReward() {
	if (!userActivityDetails.finished) co_return clickUnfinished();
	const auto received = TimedActivityView::receiveReward(userActivityDetails);
	co_await received;
	if (!received->success) co_return;
	userActivityDetails.received = true;
	initButton();
	showReceived(*received);
	receiveRewardHandler();
	receiveRewardHandler.clear();
}

void ActivityRewardCell::showReceived(const VhDataChangeResponse&) {
	MainController::instance().showRewardAnimation(userActivityDetails.rewardId, 0);
}
