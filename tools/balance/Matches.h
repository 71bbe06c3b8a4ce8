#pragma once

#include <cstdint>
#include <string>
#include <vector>

// How hard are the matches of the campaign? Plays them without a window, with a team like that of a player who has come
// that far, and tells how they end. `first` and `last` are ids of tollgates or endless floors. All eleven are at `level`;
// with two qualities, every other footballer is of the second.
void playMatches(
	std::int64_t first, std::int64_t last, std::int64_t level, int matches, const std::vector<std::string>& qualities);
