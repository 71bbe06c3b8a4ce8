#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The price of one roll type.
struct RollConfig : CachObject {
	std::int64_t id = 0;
	std::string rollType;      // "COMMON" or "ADVANCE"
	std::int32_t cashCost = 0; // cash price of one roll
	std::int32_t goldCost = 0; // gold price of one roll
	FIELDS(RollConfig, id, rollType, cashCost, goldCost)
	ALL_SIGNED()
};
