#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// Each makes one footballer card a member of one stone's bond.
struct YuanfenFootballer : CachObject {
	std::int64_t yuanfenStoneId = 0;
	std::int64_t yuanfenFootballerId = 0; // the member's card
	FIELDS(YuanfenFootballer, yuanfenStoneId, yuanfenFootballerId)
	ALL_SIGNED()
};
