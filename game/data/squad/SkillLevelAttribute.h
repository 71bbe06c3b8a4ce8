#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a skill can do at one level, and what the next level costs.
struct SkillLevelAttribute : CachObject {
	std::int32_t level = 0;
	std::int64_t skillId = 0;
	std::string description; // message keys
	std::string descriptionTwo;
	std::int32_t conditionRange = 0;   // a distance that the trigger asks for
	std::int32_t effectRange = 0;      // how far it reaches
	std::int32_t additionConstant = 0; // unused
	std::int32_t additionPercent = 0;  // how strong it is
	double effectDuration = 0;         // seconds
	std::int32_t triggerPercent = 0;   // how often it goes off
	// For the step from this level to the next.
	std::int64_t upgradeGolds = 0;
	std::int32_t skillBookCount = 0;
	double triggerInterval = 0; // seconds until it can go off again
	FIELDS(SkillLevelAttribute, level, skillId, description, descriptionTwo, conditionRange, effectRange,
		additionConstant, additionPercent, effectDuration, triggerPercent, upgradeGolds, skillBookCount,
		triggerInterval)
	SIGNED(level, skillId, conditionRange, effectRange, additionConstant, additionPercent, effectDuration,
		triggerPercent, upgradeGolds, skillBookCount, triggerInterval)

	std::string localizedDescription() const { return localized(description); }
	std::string localizedDescriptionTwo() const { return localized(descriptionTwo); }
};
