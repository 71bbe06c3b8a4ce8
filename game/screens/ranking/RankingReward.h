#pragma once

#include "game/app/Toolkit.h"
#include "game/data/reward/RewardDetail.h"

#include <vector>

// What a grade pays a day: coins or cash, honour and will.
class RankingReward : public Component {
public:
	void show(const std::vector<RewardDetail>& details);

private:
	BIND(RankingReward, goldOrCashSprite, goldOrCashLabel, honorPointLabel, willLabel)

	Ref<Sprite> goldOrCashSprite;
	Ref<Label> goldOrCashLabel, honorPointLabel, willLabel;
};
