#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The reward of one league phase (or place) of one season.
struct LeaguePhaseReward : CachObject {
	std::int64_t id = 0;
	std::int64_t leagueId = 0;    // the season (League.id)
	std::int64_t winRewardId = 0; // reward of the winner
	std::int64_t loseRewardId = 0;
	std::int64_t allRewardId = 0;
	std::string type; // the phase or kind of the row
	FIELDS(LeaguePhaseReward, id, leagueId, winRewardId, loseRewardId, allRewardId, type)
	ALL_SIGNED()
};
