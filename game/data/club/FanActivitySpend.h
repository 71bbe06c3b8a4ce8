#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One of the three fan activities: what it costs and how many fans it adds.
struct FanActivitySpend : CachObject {
	std::int64_t id = 0; // activity number 1
	std::int32_t addedFans = 0;
	std::string priceType; // currency of the cost
	std::int32_t cost = 0; // cost, shown on the activity's button
	FIELDS(FanActivitySpend, id, addedFans, priceType, cost)
	ALL_SIGNED()
};
