#pragma once

#include "game/data/campaign/LegendTollgate.h"

#include <cstdint>

// A tollgate with what the player has reached at it.
struct LegendTollgateView : LegendTollgate {
	std::int32_t score = 0; // 0 lost, 1 drawn, 3 won
	bool locked = false;    // not reached
	bool hard = false;      // every fifth of a chapter; set by the chapter's page
	std::int32_t starLevel = 0;
	FIELDS_OVER(LegendTollgate, LegendTollgateView, score, locked, hard, starLevel)
};
