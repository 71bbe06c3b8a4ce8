#pragma once

#include "game/data/campaign/LegendChapter.h"

#include <cstdint>

// A chapter with what the player has reached in it.
struct LegendChapterView : LegendChapter {
	std::int32_t score = 0;
	bool locked = false; // not reached
	bool reward1Received = false;
	bool reward2Received = false;
	bool reward3Received = false;
	FIELDS_OVER(LegendChapter, LegendChapterView, score, locked, reward1Received, reward2Received, reward3Received)
};
