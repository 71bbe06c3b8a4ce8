#pragma once

#include "game/data/competition/PvpUserWithRank.h"
#include "game/net/responses/PvpUser.h"
#include "game/net/responses/Ranking.h"
#include "host/Player.h"

#include <cstdint>
#include <vector>

// The ladder of the ranking matches: where the player stands on it, among all other managers.

UserRank standingOf(const Player& player); // grade 1 before his first match
void keepStanding(Player& player, const UserRank& standing);

// What a match does to it. One win is a grade, one defeat too, but none leads below the section. Out of a section lead two
// wins of three. At the top there are points instead. A draw is no win.
void countMatch(UserRank& standing, bool won);

// The best has place 1; who hasn't played yet has 0.
std::int32_t placeOnLadder(const Player& player, const PvpUser& who);
PvpUserWithRank onLadder(const Player& player, const PvpUser& who);
std::vector<PvpUserWithRank> topOfLadder(const Player& player, std::int32_t places);
// Anybody's team with his place, to look at.
PvpUserFootballerWithRankResponseData teamOnLadder(const Player& player, const PvpUser& who);
