#pragma once

#include "game/data/growth/RollLevel.h"

// A roll level, and how far the attribute must be for it.
struct RollLevelWithCondition : RollLevel {
	float condition = 0; // fraction of the limit
	FIELDS_OVER(RollLevel, RollLevelWithCondition, condition)

	RollLevelWithCondition() = default;
	RollLevelWithCondition(const RollLevel& rollLevel, float condition_) : RollLevel(rollLevel), condition(condition_) {
		checkSum.clear();
	}
};
