#pragma once

#include "game/data/reward/RewardDetail.h"

// One item of a gift mail's package.
struct CodeRewardDetail : RewardDetail {
	FIELDS_OVER(RewardDetail, CodeRewardDetail)
};
