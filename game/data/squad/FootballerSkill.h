#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A skill that footballers use in a match.
struct FootballerSkill : CachObject {
	std::int64_t id = 0;
	std::string name; // message key
	std::string qualityType;
	std::string triggerCondition; // unused
	std::int64_t triggerId = 0;   // what sets it off
	std::int64_t effectOneId = 0; // what it does; 0 for none
	std::int64_t effectTwoId = 0;
	std::int32_t maxLevel = 0;
	FIELDS_APART(FootballerSkill)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
