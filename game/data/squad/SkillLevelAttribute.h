#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The values of one skill at one level.
struct SkillLevelAttribute : CachObject {
	std::int32_t level = 0;            // level, from 1 to the skill's maxLevel
	std::int64_t skillId = 0;          // the skill (FootballerSkill id)
	std::string description;           // message key of the first description of this level
	std::string descriptionTwo;        // message key of the second description of this level
	std::int32_t conditionRange = 0;   // distance that the trigger condition compares with (for example
	std::int32_t effectRange = 0;      // reach of the effect
	std::int32_t additionConstant = 0; // stored only
	std::int32_t additionPercent = 0;  // percentage with which the effect acts
	double effectDuration = 0;         // seconds the effect or status lasts
	std::int32_t triggerPercent = 0;   // chance in percent that the skill fires at a check where its condition holds
	std::int64_t upgradeGolds = 0;     // gold that raising the skill from this level to the next costs
	std::int32_t skillBookCount = 0;   // skill books that raising the skill from this level to the next costs
	double triggerInterval = 0;        // cooldown in seconds
	FIELDS(SkillLevelAttribute, level, skillId, description, descriptionTwo, conditionRange, effectRange,
		additionConstant, additionPercent, effectDuration, triggerPercent, upgradeGolds, skillBookCount,
		triggerInterval)
	SIGNED(level, skillId, conditionRange, effectRange, additionConstant, additionPercent, effectDuration,
		triggerPercent, upgradeGolds, skillBookCount, triggerInterval)

	std::string localizedDescription() const { return localized(description); }
	std::string localizedDescriptionTwo() const { return localized(descriptionTwo); }
};
