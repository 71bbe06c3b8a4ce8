#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One league match between two teams.
struct UserLeagueRecord : CachObject {
	std::int64_t id = 0;              // record id given by the server
	std::int64_t leagueId = 0;        // league season (configuration table League)
	std::string phase;                // phase name of the match
	std::int64_t challengeUserId = 0; // user id of the home team (challenger)
	std::int64_t opponentUserId = 0;  // user id of the away team (opponent)
	std::int64_t challengeScore = 0;  // goals of the challenger
	std::int64_t opponentScore = 0;   // goals of the opponent
	FIELDS(UserLeagueRecord, id, leagueId, phase, challengeUserId, opponentUserId, challengeScore, opponentScore)
	ALL_SIGNED()
};
