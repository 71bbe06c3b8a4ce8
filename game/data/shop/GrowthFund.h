#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The growth fund.
struct GrowthFund : CachObject {
	std::int64_t id = 0;
	std::int64_t totalCount = 0; // number of fund purchases over all players, as last sent by the server
	std::int32_t price = 0;      // price of the fund in cash coins
	FIELDS(GrowthFund, id, totalCount, price)
	ALL_SIGNED()
};
