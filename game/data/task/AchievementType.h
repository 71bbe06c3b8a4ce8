#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A group of achievements.
struct AchievementType : CachObject {
	std::int64_t id = 0;
	std::string name; // message key
	FIELDS(AchievementType, id, name)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
