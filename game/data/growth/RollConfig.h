#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The price of a kind of re-roll.
struct RollConfig : CachObject {
	static constexpr const char* ROLL_TYPE_COMMON = "COMMON";
	static constexpr const char* ROLL_TYPE_ADVANCE = "ADVANCE";

	std::int64_t id = 0;
	std::string rollType;
	std::int32_t cashCost = 0;
	std::int32_t goldCost = 0;
	FIELDS(RollConfig, id, rollType, cashCost, goldCost)
	ALL_SIGNED()
};
