#pragma once

#include "host/Player.h"

// What comes back: the league with each week, and the activities that last some days of a month with each month. Their
// rows move on to the present, and what the player did in the last round is dropped.
void renewSeasons(Player& player);

// The last week's season of the league has ended: its rows are still there, and dropped afterwards.
struct LeagueOver : Custom<LeagueOver> {
	using Custom::Custom;
};
