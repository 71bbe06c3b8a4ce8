#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// A bond stone that an opponent has in play.
struct PvpYuanfenView {
	std::int64_t yuanfenStoneId = 0;
	std::int32_t activeIndex = 0; // its slot
	bool allOwned = false;        // the opponent has all its footballers
	FIELDS(PvpYuanfenView, yuanfenStoneId, activeIndex, allOwned)
};
