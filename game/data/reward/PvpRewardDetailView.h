#pragma once

#include "game/data/reward/RewardDetail.h"

#include <cstdint>

// A RewardDetail joined with the ranking reward row that owns its package.
struct PvpRewardDetailView : RewardDetail {
	std::int64_t grade = 0; // the beginRank of the ranking reward row
	FIELDS_OVER(RewardDetail, PvpRewardDetailView, grade)
};
