#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A match of the league.
struct UserLeagueRecord : CachObject {
	std::int64_t id = 0;
	std::int64_t leagueId = 0;
	std::string phase;
	std::int64_t challengeUserId = 0; // at home
	std::int64_t opponentUserId = 0;  // away
	std::int64_t challengeScore = 0;
	std::int64_t opponentScore = 0;
	std::int32_t starLevel = 0; // stars won, after a match of the player's own
	FIELDS(UserLeagueRecord, id, leagueId, phase, challengeUserId, opponentUserId, challengeScore, opponentScore,
		starLevel)
	UNSTORED(starLevel)
	SIGNED(id, leagueId, phase, challengeUserId, opponentUserId, challengeScore, opponentScore)
};
