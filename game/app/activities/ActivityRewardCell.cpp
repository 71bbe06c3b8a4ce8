#include "game/app/activities/ActivityRewardCell.h"

#include "game/app/MainController.h"
#include "game/app/activities/TimedActivityView.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/database/DaoManager.h"
#include "game/data/reward/RewardDetailDao.h"

#include <algorithm>

BOUND_MEMBERS(ActivityRewardCell, receiveButton, receiveButtonLabel, rewardDetailCells)
BOUND_HANDLERS(ActivityRewardCell, receiveReward)

void ActivityRewardCell::init(const UserActivityDetails& details) {
	userActivityDetails = details;
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(details.rewardId);
	for (std::size_t i = 0; i < std::min(rewards.size(), rewardDetailCells.size()); ++i) {
		rewardDetailCells[i]->setActive(true);
		rewardDetailCells[i]->initCell(rewards[i]);
	}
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
