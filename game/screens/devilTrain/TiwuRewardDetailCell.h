#pragma once

#include "game/app/rewards/RewardDetailCell.h"

#include <cstdint>

// A reward of a meditation. Some fragments depend on who meditates.
class TiwuRewardDetailCell : public RewardDetailCell {
public:
	using RewardDetailCell::initCell;
	void initCell(const RewardDetail& reward, std::int64_t footballerId); // `footballerId`: his card

private:
	COMPONENT(TiwuRewardDetailCell)
};
