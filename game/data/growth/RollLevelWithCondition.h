#pragma once

#include "game/data/growth/RollLevel.h"

// A RollLevel with its threshold.
struct RollLevelWithCondition : RollLevel {
	float condition = 0; // the progress at which the level is reached
	FIELDS_OVER(RollLevel, RollLevelWithCondition, condition)
};
