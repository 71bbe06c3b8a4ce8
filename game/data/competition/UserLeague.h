#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// How a team stands in the current phase of the league.
struct UserLeague {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t leagueId = 0;
	std::string phase;
	std::int32_t matchIndex = 0; // its next match, from 1
	std::int64_t opponentUserId = 0;
	std::int32_t integral = 0; // points
	std::int32_t winCount = 0;
	std::int32_t evenCount = 0;
	std::int32_t loseCount = 0;
	std::int32_t subGroup = 0; // its group or pairing
	// Goals scored and conceded (fumbles).
	std::int32_t homeGoals = 0;
	std::int32_t homeFumbles = 0;
	std::int32_t awayGoals = 0;
	std::int32_t awayFumbles = 0;
	FIELDS(UserLeague, id, userId, leagueId, phase, matchIndex, opponentUserId, integral, winCount, evenCount,
		loseCount, subGroup, homeGoals, homeFumbles, awayGoals, awayFumbles)
};
