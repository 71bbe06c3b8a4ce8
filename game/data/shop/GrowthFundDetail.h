#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One milestone of the growth fund.
struct GrowthFundDetail : CachObject {
	std::int64_t id = 0;
	std::string name;
	std::int32_t requiredLevel = 0;
	std::int32_t rewardCashCoin = 0; // cash coins paid at this milestone
	FIELDS(GrowthFundDetail, id, name, requiredLevel, rewardCashCoin)
	ALL_SIGNED()
};
