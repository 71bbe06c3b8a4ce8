#include "game/screens/ranking/RankingReward.h"

#include "game/data/reward/RewardType.h"

void RankingReward::show(const std::vector<RewardDetail>& details) {
	for (const RewardDetail& detail : details) {
		const std::string amount = std::to_string(detail.amount);
		if (detail.type == RewardType::HONOR_POINT)
			honorPointLabel->setText(amount);
		else if (detail.type == RewardType::WILL)
			willLabel->setText(amount);
		else {
			goldOrCashLabel->setText(amount);
			goldOrCashSprite->setSprite(detail.type == RewardType::COIN ? "game_coin" : "cash_coin");
		}
	}
}
