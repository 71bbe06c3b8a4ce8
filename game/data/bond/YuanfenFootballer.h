#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A footballer who belongs to the bond of a stone.
struct YuanfenFootballer : CachObject {
	std::int64_t yuanfenStoneId = 0;
	std::int64_t yuanfenFootballerId = 0; // the FootballerCard
	FIELDS(YuanfenFootballer, yuanfenStoneId, yuanfenFootballerId)
	ALL_SIGNED()
};
