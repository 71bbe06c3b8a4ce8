#pragma once

#include "game/data/competition/BetConfig.h"

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// Places the player's bet on a team, and says how it went. `done` gets the number of bets on the team by then.
Routine placeLeagueBet(
	std::string phase, std::int32_t subGroup, std::int64_t targetUserId, BetConfig stake, Handler<std::int32_t> done);
