#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Each names one roll level of one attribute.
struct RollLevel : CachObject {
	std::int64_t id = 0;
	std::string name;       // message key of the level name (localizedName)
	std::int32_t level = 0; // 1, 2 or 3
	std::string type;       // the attribute
	FIELDS(RollLevel, id, name, level, type)
	ALL_SIGNED()
};
