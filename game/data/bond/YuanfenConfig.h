#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The synthesis and selling values of one stone quality.
struct YuanfenConfig : CachObject {
	std::int32_t quality = 0; // stone quality (1 orange, 2 purple, 3 red)
	std::int32_t red = 0;
	std::int32_t purple = 0;   // percent that one stone adds to the chance of a purple result
	std::int32_t orange = 0;   // percent that one stone adds to the chance of an orange result
	std::int64_t needCoin = 0; // coins that one stone of this quality adds to the price of a synthesis
	std::int32_t sellCoin = 0; // coins paid for selling one stone of this quality
	FIELDS(YuanfenConfig, quality, red, purple, orange, needCoin, sellCoin)
	ALL_SIGNED()
};
