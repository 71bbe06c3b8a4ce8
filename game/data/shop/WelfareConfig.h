#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A reward for everybody once the growth fund has been bought `buyCount` times.
struct WelfareConfig : CachObject {
	std::int64_t id = 0;
	std::int32_t buyCount = 0;
	std::int32_t vipLevel = 0;
	std::int64_t rewardId = 0;
	FIELDS(WelfareConfig, id, buyCount, vipLevel, rewardId)
	ALL_SIGNED()
};
