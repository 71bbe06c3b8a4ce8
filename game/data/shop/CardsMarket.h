#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The price of one recruitment pool.
struct CardsMarket : CachObject {
	std::int64_t id = 0;
	std::string marketType;         // the pool
	std::string priceType;          // the currency of the pool
	std::int32_t oncePrice = 0;     // price of one draw
	std::int32_t tenTimesPrice = 0; // price of ten draws
	FIELDS(CardsMarket, id, marketType, priceType, oncePrice, tenTimesPrice)
	ALL_SIGNED()
};
