#pragma once

#include "game/data/campaign/LegendTollgate.h"

#include <cstdint>

// A configuration tollgate joined with the player's tollgate row.
struct LegendTollgateView : LegendTollgate {
	std::int32_t score = 0; // the player's result kind for the tollgate
	bool locked = false;    // computed in the query
	bool hard = false;      // never read from the database
	std::int32_t starLevel = 0;
	FIELDS_OVER(LegendTollgate, LegendTollgateView, score, locked, hard, starLevel)
};
