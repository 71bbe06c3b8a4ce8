#pragma once

#include "game/app/rewards/NormalReward.h"
#include "game/app/rewards/RewardRow.h"

// What a place in the league brings.
class LeagueRewardPreViewCell : public NormalRewardBaseCell<NormalReward> {
public:
	void init(const NormalReward& reward, int index) override;

private:
	BIND(LeagueRewardPreViewCell, grid, leftSprite, leftLabel)

	Ref<RewardRow> grid;
	Ref<Sprite> leftSprite;
	Ref<Label> leftLabel;
};
