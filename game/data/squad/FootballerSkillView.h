#pragma once

#include "game/data/squad/FootballerSkill.h"

#include <cstdint>

// One skill at one level.
struct FootballerSkillView : FootballerSkill {
	std::int64_t level = 0;   // the level of the values
	std::int64_t skillId = 0; // the skill, equal to id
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
};
