#include "game/app/activities/ActivityRewardCell.h"

#include "game/app/MainController.h"
#include "game/app/activities/TimedActivityView.h"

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

void ActivityRewardCell::receiveReward() {
	if (userActivityDetails.finished)
		TimedActivityView::receiveReward(userActivityDetails, {this, &ActivityRewardCell::received});
	else
		clickUnfinished();
}

void ActivityRewardCell::received(const VhDataChangeResponse& answer) {
	userActivityDetails.received = true;
	initButton();
	showReceived(answer);
	receiveRewardHandler();
	receiveRewardHandler.clear();
}

void ActivityRewardCell::showReceived(const VhDataChangeResponse&) {
	MainController::instance().showRewardAnimation(userActivityDetails.rewardId, 0);
}
