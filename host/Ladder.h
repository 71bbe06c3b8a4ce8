#pragma once

#include "game/data/competition/PvpUserWithRank.h"
#include "game/net/responses/PvpUser.h"
#include "game/net/responses/Ranking.h"
#include "host/Player.h"

#include <cstdint>
#include <vector>

// The ladder of the ranking matches: where the player stands on it, among all other managers.

UserRank standingOf(const Player& player); // grade 1 before the first match
void keepStanding(Player& player, const UserRank& standing);

// What a match does to it. A win leads one grade up and a defeat one down, but not below the section. Promotion to the
// next section takes two wins out of three. At the top there are points instead. A draw counts as a defeat.
void countMatch(UserRank& standing, bool won);

// The best has place 1, a player who hasn't played yet 0.
std::int32_t placeOnLadder(const Player& player, const PvpUser& who);
PvpUserWithRank onLadder(const Player& player, const PvpUser& who);
std::vector<PvpUserWithRank> topOfLadder(const Player& player, std::int32_t places);
// Anybody's team with its place, to look at.
PvpUserFootballerWithRankResponseData teamOnLadder(const Player& player, const PvpUser& who);
