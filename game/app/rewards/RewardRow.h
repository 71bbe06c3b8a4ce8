#pragma once

#include "game/app/Toolkit.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <vector>

// The rewards of something, side by side. A tap on one tells what it is.
//
//	<row id="rewards" class="RewardRow" cellScale="0.8"/>
//	rewards->show(task.rewardId);
class RewardRow : public Component {
public:
	void show(std::int64_t rewardId);
	void show(const std::vector<RewardDetail>& rewards);

private:
	BOUND(RewardRow)

	float cellScale = 1; // of cells 160 x 150
	float room = 0;      // many cells move closer together, so that the row is no wider than this
	bool named = true;   // else only icons and amounts
};
