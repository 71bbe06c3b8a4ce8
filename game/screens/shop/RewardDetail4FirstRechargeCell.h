#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/reward/RewardDetail.h"

// A part of the present for the first purchase, in a frame that sets footballers apart.
class RewardDetail4FirstRechargeCell : public Component {
public:
	void initCell(const RewardDetail& rewardDetail) {
		cell->initCell(rewardDetail);
		borderSprite->setSprite(rewardDetail.type == "FOOTBALLER" ? "border_footballer" : "border_common");
		borderSprite->useNaturalSize();
	}

private:
	BIND(RewardDetail4FirstRechargeCell, borderSprite, cell)

	Ref<Sprite> borderSprite;
	Ref<RewardDetailCell> cell;
};
