#pragma once

#include "game/data/competition/UserLeagueWithOddsView.h"
#include "host/LeagueSeason.h"
#include "host/Player.h"

#include <cstdint>
#include <vector>

// What the host keeps about a season, from the player's first look at it.
struct LeagueEntry {
	std::int32_t session = 0;
	std::int64_t strength = 0; // the player's best until then, by which opponents are chosen
	UserLeagueRecord match;    // the one being played, id 0 for none
	bool hasPlayed = false;    // otherwise there is no reward to expect
	FIELDS(LeagueEntry, session, strength, match, hasPlayed)

	static LeagueEntry of(const Player& player);
	void keep(Player& player) const;
};

League presentLeague(); // refuses if there is none
// The season as it stands now. Pays what is due: won bets at once, the reward by mail.
LeagueSeason presentSeason(Player& player);

// The teams of a group or a pair, with what a bet on each pays.
std::vector<UserLeagueWithOddsView> withOdds(
	const Player& player, const LeagueSeason& season, const std::vector<UserLeagueView>& group);
