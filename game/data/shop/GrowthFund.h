#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The growth fund: bought once, it pays out at milestones of the team.
struct GrowthFund : CachObject {
	std::int64_t id = 0;
	std::int64_t totalCount = 0; // how often all players together have bought it
	std::int32_t price = 0;      // in cash
	FIELDS(GrowthFund, id, totalCount, price)
	ALL_SIGNED()
};
