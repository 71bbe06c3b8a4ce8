#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The price of sweeping a number of floors with one currency.
struct EndlessSweepCost : CachObject {
	std::int32_t id = 0;
	std::int32_t tollgateCount = 0; // number of floors swept
	std::string type;               // currency
	std::int32_t cost = 0;          // price in that currency
	FIELDS(EndlessSweepCost, id, tollgateCount, type, cost)
	ALL_SIGNED()
};
