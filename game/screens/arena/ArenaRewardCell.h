#pragma once

#include "game/app/Toolkit.h"
#include "game/data/competition/PvpReward.h"

// What a range of places in an arena season brings.
class ArenaRewardCell : public Component {
public:
	void init(const PvpReward& reward);
	void showRank(const PvpReward& reward, bool isFirst);
	void markAsOwn(); // the player finished in this range

private:
	BIND(ArenaRewardCell, background, rankSprite, rankLabel, cashLabel, coinLabel, honorPointLabel, gotReward)

	Ref<Sprite> background, rankSprite;
	Ref<Label> rankLabel, cashLabel, coinLabel, honorPointLabel;
	Ref<Node> gotReward;
};
