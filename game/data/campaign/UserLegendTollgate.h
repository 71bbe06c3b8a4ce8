#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One tollgate that the player has reached.
struct UserLegendTollgate : CachObject {
	std::int64_t legendTollgateId = 0; // id of the tollgate in the configuration table LegendTollgate
	std::int32_t score = 0;            // result kind of the tollgate
	std::int32_t starLevel = 0;        // stars earned
	bool canSweep = false;             // the tollgate may be swept (finished without playing the match)
	std::int32_t todayPlayTimes = 0;   // plays used today
	std::int32_t todayBuyedTimes = 0;  // extra plays bought today
	bool enabled = false;              // the tollgate is open to play
	FIELDS(UserLegendTollgate, legendTollgateId, score, starLevel, canSweep, todayPlayTimes, todayBuyedTimes, enabled)
	ALL_SIGNED()
};
