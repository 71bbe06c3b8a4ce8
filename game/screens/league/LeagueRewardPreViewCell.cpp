#include "game/screens/league/LeagueRewardPreViewCell.h"

void LeagueRewardPreViewCell::init(const NormalReward& reward, int index) {
	constexpr int medals = 3;
	leftSprite->setSprite(index < medals ? "top_" + std::to_string(index + 1) : "top_others");
	leftLabel->setText(interfaceText("league.reward.rank." + std::to_string(index + 1)));
	grid->show(reward.rewardId);
}
