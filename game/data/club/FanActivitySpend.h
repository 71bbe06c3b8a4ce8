#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Something done for the fans.
struct FanActivitySpend : CachObject {
	static constexpr std::int64_t ADD_FANS_TYPE_1 = 1;
	static constexpr std::int64_t ADD_FANS_TYPE_2 = 2;
	static constexpr std::int64_t ADD_FANS_TYPE_3 = 3;

	std::int64_t id = 0;
	std::int32_t addedFans = 0; // how many it wins
	std::string priceType;
	std::int32_t cost = 0;
	FIELDS(FanActivitySpend, id, addedFans, priceType, cost)
	ALL_SIGNED()
};
