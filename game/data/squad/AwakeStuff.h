#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What an awakening costs.
struct AwakeStuff : CachObject {
	std::int64_t id = 0;
	std::string quality;           // of the card
	std::int64_t times = 0;        // which awakening, from 1
	std::int64_t propQuantity = 0; // awakening props
	std::int64_t consumeGold = 0;
	std::int64_t consumeCardQuantity = 0;  // spare copies of the same card
	std::int32_t additionalTrainPoint = 0; // room for training that it brings
	FIELDS(AwakeStuff, id, quality, times, propQuantity, consumeGold, consumeCardQuantity, additionalTrainPoint)
	ALL_SIGNED()
};
