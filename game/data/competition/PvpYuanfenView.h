#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// : one bond stone equipped by a PvP opponent, as sent with the opponent's footballers.
struct PvpYuanfenView {
	std::int64_t yuanfenStoneId = 0; // bond stone id (configuration table YuanfenStone)
	std::int32_t activeIndex = 0;    // the slot index of the stone
	bool allOwned = false;           // the opponent owns all footballers of the stone
	FIELDS(PvpYuanfenView, yuanfenStoneId, activeIndex, allOwned)
};
