#pragma once

#include "game/data/campaign/LegendTollgate.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <optional>

// A tollgate that the player has reached.
struct UserLegendTollgate : CachObject {
	static constexpr std::int32_t NOT_PLAYED = -1;

	std::int64_t legendTollgateId = 0;
	std::int32_t score = 0; // the best result: 0 lost, 1 drawn, 3 won
	std::int32_t starLevel = 0;
	bool canSweep = false; // can be passed without a match
	std::int32_t todayPlayTimes = 0;
	std::int32_t todayBuyedTimes = 0;
	bool enabled = false; // can be played
	FIELDS_APART(UserLegendTollgate)
	ALL_SIGNED()

	bool isWon() const { return score == 3; }

	std::optional<LegendTollgate> legendTollgate; // attached by the screens that need it
};
