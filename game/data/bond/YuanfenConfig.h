#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// What stones of a quality are worth when they are merged or sold.
struct YuanfenConfig : CachObject {
	std::int32_t quality = 0; // 1 orange, 2 purple, 3 red
	// What one of them adds to the chance of each result, in percent.
	std::int32_t red = 0;
	std::int32_t purple = 0;
	std::int32_t orange = 0;
	std::int64_t needCoin = 0; // what merging one costs
	std::int32_t sellCoin = 0;
	FIELDS(YuanfenConfig, quality, red, purple, orange, needCoin, sellCoin)
	ALL_SIGNED()
};
