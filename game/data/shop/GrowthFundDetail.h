#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A milestone of the growth fund.
struct GrowthFundDetail : CachObject {
	std::int64_t id = 0;
	std::string name;
	std::int32_t requiredLevel = 0; // of the team
	std::int32_t rewardCashCoin = 0;
	FIELDS(GrowthFundDetail, id, name, requiredLevel, rewardCashCoin)
	ALL_SIGNED()
};
