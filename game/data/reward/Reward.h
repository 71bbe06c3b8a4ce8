#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One reward package.
struct Reward : CachObject {
	std::int32_t id = 0; // package number (row identifier)
	std::string name;    // display name of the package, shown as it stands (arena activity cells)
	FIELDS(Reward, id, name)
	ALL_SIGNED()
};
