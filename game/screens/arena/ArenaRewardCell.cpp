#include "game/screens/arena/ArenaRewardCell.h"

#include "game/data/reward/RewardDetailDao.h"

void ArenaRewardCell::init(const PvpReward& reward) {
	for (const RewardDetail& row : DaoManager::rewardDetailDao->listByRewardId(reward.rewardId)) {
		const auto& label = row.isCashReward() ? cashLabel : row.isGoldReward() ? coinLabel : honorPointLabel;
		label->setText(std::to_string(row.amount));
	}
}

void ArenaRewardCell::showRank(const PvpReward& reward, bool isFirst) {
	const bool isOnePlace = reward.beginRank == reward.endRank;
	const std::string place = std::to_string(reward.beginRank);
	rankSprite->setSprite(isFirst ? "rank_1" : isOnePlace ? "rank_2-3" : "rank_others");
	rankLabel->setText(isFirst || isOnePlace ? place : place + "~" + std::to_string(reward.endRank));
}

void ArenaRewardCell::markAsOwn() {
	gotReward->setActive(true);
	background->setSprite("reward_bg_2");
}
