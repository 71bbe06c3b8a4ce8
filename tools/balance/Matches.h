#pragma once

#include "game/match/pitch/MatchInput.h"

#include <cstdint>
#include <string>
#include <vector>

// How matches have ended that played themselves.
struct Record {
	int won = 0, drawn = 0, lost = 0, goals = 0, conceded = 0;

	void play(std::uint64_t seed, const zuqiu::SideInput& mine, const zuqiu::SideInput& opponent, bool isPve = true);
};

// The team of a tollgate, an endless floor or another manager. It has no players where there is none of that id.
zuqiu::SideInput opponentOf(std::int64_t id);

// How hard are the matches? Plays them without a window, with a team like that of a player who has come that far, and
// tells how they end. `first` and `last` are ids as `opponentOf` knows them. All eleven are at `level`;
// with two qualities, every other footballer is of the second.
void playMatches(
	std::int64_t first, std::int64_t last, std::int64_t level, int matches, const std::vector<std::string>& qualities);
