#pragma once

#include "game/data/campaign/LegendChapter.h"

#include <cstdint>

// A configuration chapter joined with the player's chapter row.
struct LegendChapterView : LegendChapter {
	std::int32_t score = 0; // the player's chapter score
	bool locked = false;    // computed in the query
	bool reward1Received = false;
	bool reward2Received = false;
	bool reward3Received = false;
	FIELDS_OVER(LegendChapter, LegendChapterView, score, locked, reward1Received, reward2Received, reward3Received)
};
