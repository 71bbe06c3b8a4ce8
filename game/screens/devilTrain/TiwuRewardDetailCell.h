#pragma once

#include "game/app/rewards/RewardDetailCell.h"

#include <cstdint>

// A thing that a meditation brings. Some of its fragments depend on who meditates.
class TiwuRewardDetailCell : public RewardDetailCell {
public:
	using RewardDetailCell::initCell;
	void initCell(const RewardDetail& reward, std::int64_t footballerId); // a card

private:
	COMPONENT(TiwuRewardDetailCell)
};
