#include "game/screens/ranking/RankingReward.h"

void RankingReward::show(const std::vector<RewardDetail>& details) {
	for (const RewardDetail& detail : details) {
		const std::string amount = std::to_string(detail.amount);
		if (detail.type == "HONOR_POINT")
			honorPointLabel->setText(amount);
		else if (detail.type == "WILL")
			willLabel->setText(amount);
		else {
			goldOrCashLabel->setText(amount);
			goldOrCashSprite->setSprite(detail.type == "COIN" ? "game_coin" : "cash_coin");
		}
	}
}
