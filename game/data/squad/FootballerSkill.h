#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One skill.
struct FootballerSkill : CachObject {
	std::int64_t id = 0;          // skill identifier
	std::string name;             // message key of the name
	std::string qualityType;      // quality, in the words of the card qualities
	std::string triggerCondition; // stored only
	std::int64_t triggerId = 0;   // trigger kind
	std::int64_t effectOneId = 0; // first effect of the skill
	std::int64_t effectTwoId = 0; // second effect of the skill
	std::int32_t maxLevel = 0;    // highest level of the skill
	FIELDS(FootballerSkill, id, name, qualityType, triggerCondition, triggerId, effectOneId, effectTwoId, maxLevel)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
