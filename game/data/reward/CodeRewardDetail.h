#pragma once

#include "game/data/reward/RewardDetail.h"

// An item of a gift that came by mail, kept apart from the game's own reward packages.
struct CodeRewardDetail : RewardDetail {
	FIELDS_OVER(RewardDetail, CodeRewardDetail)
};
