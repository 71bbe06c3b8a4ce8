#pragma once

#include "game/data/competition/UserLeagueView.h"

#include <cstdint>

// Base UserLeagueView, then betCount (32-bit integer, bets placed on this team.
struct UserLeagueWithOddsView : UserLeagueView {
	std::int32_t betCount = 0; // bets placed on this team
	float odds = 0;            // payout factor
	FIELDS_OVER(UserLeagueView, UserLeagueWithOddsView, betCount, odds)
};
