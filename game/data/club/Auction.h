#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One auction level.
struct Auction : CachObject {
	std::int32_t level = 0;       // auction level
	double addition = 0;          // price addition of the level
	std::int32_t waitSeconds = 0; // seconds until the auction's result
	FIELDS(Auction, level, addition, waitSeconds)
	ALL_SIGNED()
};
