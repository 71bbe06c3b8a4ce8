#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The price for passing a number of floors without a match.
struct EndlessSweepCost : CachObject {
	static constexpr const char* GOLD_SWEEP = "GOLD_SWEEP";
	static constexpr const char* CASH_SWEEP = "CASH_SWEEP";

	std::int32_t id = 0;
	std::int32_t tollgateCount = 0;
	std::string type;
	std::int32_t cost = 0;
	FIELDS(EndlessSweepCost, id, tollgateCount, type, cost)
	ALL_SIGNED()
};
