#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One campaign chapter that the player has reached.
struct UserLegendChapter : CachObject {
	std::int64_t legendChapterId = 0; // id of the chapter in the configuration table LegendChapter
	std::int64_t score = 0;           // chapter score
	bool reward1Received = false;     // chapter reward box 1 has been received
	bool reward2Received = false;     // chapter reward box 2 has been received
	bool reward3Received = false;     // chapter reward box 3 has been received
	FIELDS(UserLegendChapter, legendChapterId, score, reward1Received, reward2Received, reward3Received)
	ALL_SIGNED()
};
