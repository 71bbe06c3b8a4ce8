#pragma once

#include "game/match/pitch/MatchInput.h"

#include <cstdint>
#include <string>
#include <vector>

// The results of matches that were played automatically.
struct Record {
	int won = 0, drawn = 0, lost = 0, goals = 0, conceded = 0;

	void play(std::uint64_t seed, const zuqiu::SideInput& mine, const zuqiu::SideInput& opponent, bool isPve = true);
};

// The team of a tollgate, an endless floor or another manager. It has no players if there is none of that id.
zuqiu::SideInput opponentOf(std::int64_t id);

// How hard are the matches? Plays them without a window, with the kind of team that a player has by then, and prints
// how they end. `first` and `last` are ids for `opponentOf`. All eleven are at `level`; with two qualities, every other
// footballer is of the second.
void playMatches(
	std::int64_t first, std::int64_t last, std::int64_t level, int matches, const std::vector<std::string>& qualities);
