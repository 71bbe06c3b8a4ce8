#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A chapter that the player has reached.
struct UserLegendChapter : CachObject {
	std::int64_t legendChapterId = 0;
	std::int64_t score = 0;
	// Its reward boxes.
	bool reward1Received = false;
	bool reward2Received = false;
	bool reward3Received = false;
	FIELDS(UserLegendChapter, legendChapterId, score, reward1Received, reward2Received, reward3Received)
	ALL_SIGNED()
};
