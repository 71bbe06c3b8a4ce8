#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A level of auctions: the higher, the longer they take and the more they bring.
struct Auction : CachObject {
	std::int32_t level = 0;
	double addition = 0; // factor on the price
	std::int32_t waitSeconds = 0;
	FIELDS(Auction, level, addition, waitSeconds)
	ALL_SIGNED()
};
