#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The prices of one way to recruit.
struct CardsMarket : CachObject {
	std::int64_t id = 0;
	std::string marketType;
	std::string priceType;
	std::int32_t oncePrice = 0;     // for one footballer
	std::int32_t tenTimesPrice = 0; // for ten
	FIELDS(CardsMarket, id, marketType, priceType, oncePrice, tenTimesPrice)
	ALL_SIGNED()
};
