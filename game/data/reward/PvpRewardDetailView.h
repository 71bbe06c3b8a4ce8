#pragma once

#include "game/data/reward/RewardDetail.h"

#include <cstdint>

// A reward item with the ranking grade that brings it.
struct PvpRewardDetailView : RewardDetail {
	std::int64_t grade = 0;
	FIELDS_OVER(RewardDetail, PvpRewardDetailView, grade)
};
