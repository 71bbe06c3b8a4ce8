#pragma once

#include "host/Player.h"

// Renews what recurs: the league every week, and every month the activities that last some days of a month. Their rows
// move on to the present, and what the player did in the last round is dropped.
void renewSeasons(Player& player);

// Last week's season of the league has ended. Its rows are still there, and are dropped afterwards.
struct LeagueOver : Custom<LeagueOver> {
	using Custom::Custom;
};
