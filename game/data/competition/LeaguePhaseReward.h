#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a phase of a league season brings.
struct LeaguePhaseReward : CachObject {
	std::int64_t id = 0;
	std::int64_t leagueId = 0;
	std::int64_t winRewardId = 0; // the Reward for winners, for losers and for everybody
	std::int64_t loseRewardId = 0;
	std::int64_t allRewardId = 0;
	std::string type; // the phase, or another occasion
	FIELDS(LeaguePhaseReward, id, leagueId, winRewardId, loseRewardId, allRewardId, type)
	ALL_SIGNED()
};
