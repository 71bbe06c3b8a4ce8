#pragma once

#include "game/data/squad/FootballerSkill.h"

#include <cstdint>

// A skill at one level, as the match and the skill screens use it.
struct FootballerSkillView : FootballerSkill {
	std::int64_t level = 0;
	std::int64_t skillId = 0; // the same as id
	std::int32_t conditionRange = 0;
	std::int32_t effectRange = 0;
	std::int32_t additionConstant = 0;
	std::int32_t additionPercent = 0;
	double effectDuration = 0;
	std::int32_t triggerPercent = 0;
	std::int64_t upgradeGolds = 0;
	std::int32_t skillBookCount = 0;
	double triggerInterval = 0;
	FIELDS_OVER(FootballerSkill, FootballerSkillView, level, skillId, conditionRange, effectRange, additionConstant,
		additionPercent, effectDuration, triggerPercent, upgradeGolds, skillBookCount, triggerInterval)

	bool isMaxLevel() const { return level == maxLevel; }
};
