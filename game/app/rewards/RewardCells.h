#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/reward/RewardResult.h"
#include "game/net/responses/Rewards.h"

#include <cstdint>
#include <string>
#include <vector>

// One thing to show among what a match gave: so many of a kind.
struct RewardCellWithCount {
	std::int64_t count = 0;
	std::string type;
	std::int64_t linkId = 0; // which card, prop, equipment or stone
};

// A reward on the result screen.
class GameResultCell : public RewardDetailCell {
	COMPONENT(GameResultCell)
};

// What isn't counted up in the labels, alike things together.
std::vector<RewardCellWithCount> displayRewards(const RewardResultResponseData& reward);
std::vector<RewardCellWithCount> displayRankRewards(const RewardResult& reward);

// Lets the cells appear one after another, their row centred below the node.
Routine animationRewardCell(std::vector<RewardCellWithCount> cells, Ref<Node> rewardObj);
