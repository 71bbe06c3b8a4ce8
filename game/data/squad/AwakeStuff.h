#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The price of one awakening of the cards of one quality.
struct AwakeStuff : CachObject {
	std::int64_t id = 0;
	std::string quality;                   // card quality
	std::int64_t times = 0;                // which awakening
	std::int64_t propQuantity = 0;         // awakening props consumed
	std::int64_t consumeGold = 0;          // gold consumed
	std::int64_t consumeCardQuantity = 0;  // spare copies of the same card consumed
	std::int32_t additionalTrainPoint = 0; // training points that the awakening adds to the footballer
	FIELDS(AwakeStuff, id, quality, times, propQuantity, consumeGold, consumeCardQuantity, additionalTrainPoint)
	ALL_SIGNED()
};
