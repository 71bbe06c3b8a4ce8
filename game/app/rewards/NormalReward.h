#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// One reward in a preview.
struct NormalReward {
	std::int64_t rewardId = 0;
};

// A cell of the reward preview, filled from one item of the list that the preview was opened with.
template <class Item>
class NormalRewardBaseCell : public Component {
public:
	virtual void init(const Item& item, int index) = 0;
};
