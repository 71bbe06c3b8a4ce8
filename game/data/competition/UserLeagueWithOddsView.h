#pragma once

#include "game/data/competition/UserLeagueView.h"

#include <cstdint>

// A UserLeagueView with the bets on the team.
struct UserLeagueWithOddsView : UserLeagueView {
	std::int32_t betCount = 0; // of all players
	float odds = 0;            // what a won bet pays
	FIELDS_OVER(UserLeagueView, UserLeagueWithOddsView, betCount, odds)
};
