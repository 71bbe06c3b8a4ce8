#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/reward/RewardResult.h"
#include "game/net/responses/Rewards.h"

#include <cstdint>
#include <string>
#include <vector>

// One thing to show among what a match gave, and how many of it.
struct RewardCellWithCount {
	std::int64_t count = 0;
	std::string type;
	std::int64_t linkId = 0; // which card, prop, equipment or stone
};

// A reward on the result screen.
class GameResultCell : public RewardDetailCell {
	COMPONENT(GameResultCell)
};

// What isn't counted up in the labels, with the same things put together.
std::vector<RewardCellWithCount> displayRewards(const RewardResultResponseData& reward);
std::vector<RewardCellWithCount> displayRankRewards(const RewardResult& reward);

// Makes the cells appear one after another, as a centred row of the node's children.
Routine animationRewardCell(std::vector<RewardCellWithCount> cells, Ref<Node> rewardObj);
