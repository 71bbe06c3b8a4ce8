#include "game/screens/activities/ArenaView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/reward/RewardDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardType.h"

#include <string>

void ArenaView::refreshTable() {
	const auto all = steps();
	const std::int64_t wins = all.empty() ? 0 : all.back().currentProgress;
	totalWinLabel->setText(interfaceText("activityArena.status", wins));
	ActivityStepsView::refreshTable();
}

std::vector<UserActivityDetails> ArenaView::steps() const {
	return DaoManager::userActivityDetailsDao->listAllByActivityKeepOrder(activityId);
}

void ArenaCell::init(const UserActivityDetails& details) {
	ActivityRewardCell::init(details);
	titleLabel->setText(interfaceText("activityArena.condition", details.target));
	nameLabel->setText(DaoManager::rewardDao->getById(details.rewardId).value_or(Reward()).name);
	imageSprite->setSprite("box_" + std::to_string(node().index() + 1));
}

void ArenaCell::initButton() {
	userActivityDetails.finished ? ActivityRewardCell::initButton() : showWay("common.go");
}

void ArenaCell::clickUnfinished() {
	MainController::instance().gotoView(VHConstanString::VIEW_ARENA_MELEE, VHConstanString::VIEW_WELCOME);
}

void ArenaCell::clickDetails() {
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(userActivityDetails.rewardId);
	if (rewards.empty()) return;
	std::string text;
	for (const RewardDetail& reward : rewards) {
		if (reward.type == RewardType::COIN)
			text += interfaceText("activityArena.coin") + std::to_string(reward.amount) + "\n";
		if (reward.type == RewardType::HONOR_POINT)
			text += interfaceText("activityArena.honor") + std::to_string(reward.amount) + "\n";
	}
	MainController::instance().showDescription(titleLabel->text(), interfaceText("common.reward"), text);
}
