#pragma once

#include "game/data/competition/UserLeagueWithOddsView.h"
#include "host/LeagueSeason.h"
#include "host/Player.h"

#include <cstdint>
#include <vector>

// What the host keeps of a season, from the player's first look at it.
struct LeagueEntry {
	std::int32_t session = 0;
	std::int64_t strength = 0; // the player's best until then: his opponents are measured by it
	UserLeagueRecord match;    // the one that he plays now, id 0 for none
	bool hasPlayed = false;    // else he has no reward to expect
	FIELDS(LeagueEntry, session, strength, match, hasPlayed)

	static LeagueEntry of(const Player& player);
	void keep(Player& player) const;
};

League presentLeague(); // refuses where there is none
// The season as it stands now. What is due is paid: won bets at once, the reward by mail.
LeagueSeason presentSeason(Player& player);

// The teams of a group or a pair with what a bet on each pays.
std::vector<UserLeagueWithOddsView> withOdds(
	const Player& player, const LeagueSeason& season, const std::vector<UserLeagueView>& group);
