#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One stake the player may bet in a league phase.
struct BetConfig : CachObject {
	std::int64_t id = 0; // row identifier, sent with the bet as "betConfigId"
	std::string phase;   // the league phase the stake belongs to (a PHASE_... value)
	std::string type;
	std::int64_t amount = 0; // the stake in gold coins
	FIELDS(BetConfig, id, phase, type, amount)
	ALL_SIGNED()
};
