#pragma once

#include "game/app/Toolkit.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/campaign/EndlessTollgate.h"

#include <vector>

// A floor of the endless challenge with what it brings.
class EndlessPveRewardCell : public Component {
public:
	void init(const EndlessTollgate& tollgate, int index);

private:
	BIND(EndlessPveRewardCell, tollgateName, cellBg, rewardDetails)

	Ref<Label> tollgateName;
	Ref<Sprite> cellBg;
	std::vector<Ref<RewardDetailCell>> rewardDetails; // as many as there is room for
};
