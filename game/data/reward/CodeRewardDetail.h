#pragma once

#include "game/data/reward/RewardDetail.h"

// An item of a mail that brings a gift. These are kept apart from the packages of the game.
struct CodeRewardDetail : RewardDetail {
	FIELDS_OVER(RewardDetail, CodeRewardDetail)
};
