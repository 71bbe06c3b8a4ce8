#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The title of an attribute that re-rolls have raised far enough.
struct RollLevel : CachObject {
	std::int64_t id = 0;
	std::string name;       // message key
	std::int32_t level = 0; // 1 to 3
	std::string type;       // the attribute
	FIELDS(RollLevel, id, name, level, type)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
