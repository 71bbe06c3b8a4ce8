#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// One team's standing in the current league phase.
struct UserLeague {
	std::int64_t id = 0;
	std::int64_t userId = 0;         // the team
	std::int64_t leagueId = 0;       // league season
	std::string phase;               // current phase name
	std::int32_t matchIndex = 0;     // number of the team's next match in the phase, from 1
	std::int64_t opponentUserId = 0; // the next opponent
	std::int32_t integral = 0;       // points in the phase
	std::int32_t winCount = 0;
	std::int32_t evenCount = 0;   // draws
	std::int32_t loseCount = 0;   // losses
	std::int32_t subGroup = 0;    // subgroup (or pairing) of the team in the phase
	std::int32_t homeGoals = 0;   // goals scored at home
	std::int32_t homeFumbles = 0; // goals conceded at home
	std::int32_t awayGoals = 0;   // goals scored away
	std::int32_t awayFumbles = 0; // goals conceded away
	FIELDS(UserLeague, id, userId, leagueId, phase, matchIndex, opponentUserId, integral, winCount, evenCount,
		loseCount, subGroup, homeGoals, homeFumbles, awayGoals, awayFumbles)
};
