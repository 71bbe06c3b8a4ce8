#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A stake for bets on a phase of the league.
struct BetConfig : CachObject {
	std::int64_t id = 0;
	std::string phase;
	std::string type;
	std::int64_t amount = 0; // in coins
	FIELDS(BetConfig, id, phase, type, amount)
	ALL_SIGNED()
};
