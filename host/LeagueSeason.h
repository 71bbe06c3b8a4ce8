#pragma once

#include "game/data/competition/League.h"
#include "game/data/competition/UserLeagueRecord.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/net/responses/PvpUser.h"

#include <array>
#include <cstdint>
#include <string>
#include <vector>

struct LeaguePhase {
	const char* name;
	engine::DateTime League::*begin;
	engine::DateTime League::*end;
	std::size_t groupSize;
	int legs; // home matches of a team against each of the others in its group
};
inline constexpr std::size_t leagueTeams = 64;
inline constexpr std::array<LeaguePhase, 6> leaguePhases{{
	{League::PHASE_QUALIFIER, &League::qualifierBeginTimeFormate, &League::qualifierEndTimeFormate, leagueTeams, 1},
	{League::PHASE_GROUP32, &League::group32BeginTimeFormate, &League::group32EndTimeFormate, 4, 1},
	{League::PHASE_GROUP16, &League::group16BeginTimeFormate, &League::group16EndTimeFormate, 2, 3},
	{League::PHASE_GROUP8, &League::group8BeginTimeFormate, &League::group8EndTimeFormate, 2, 3},
	{League::PHASE_SEMIFINAL, &League::semifinalBeginTimeFormate, &League::semifinalEndTimeFormate, 2, 3},
	{League::PHASE_FINAL, &League::finalBeginTimeFormate, &League::finalEndTimeFormate, 2, 3},
}};

// A season of the league as it stands at some moment. Everything in it follows from its number, from who takes part,
// and from the matches that the player has played, so that asking again gives the same.
class LeagueSeason {
public:
	static constexpr std::int32_t qualifierMatches = 10;

	struct Stage {
		const LeaguePhase* phase;          // null after the final
		std::vector<UserLeagueView> teams; // group by group, each with the best first; pairs as the bracket has them
		bool over = false;

		const UserLeagueView* find(std::int64_t userId) const;
		std::vector<UserLeagueView> group(std::int32_t number) const;
	};

	// The first of the teams is the player's. The next ten are the opponents in the qualifier, in that order. The
	// strengths they have here count for the whole season.
	LeagueSeason(
		const League& league, std::vector<PvpUser> teams, std::vector<UserLeagueRecord> played, engine::DateTime now);

	const std::vector<Stage>& stages() const { return all; } // those that have begun, or can be bet on
	const Stage& present() const { return all.back(); }
	const Stage* find(const std::string& phase) const;

	// Matches of the player that were due but never reported: those away, and those at home that the player missed.
	// They are settled by strength.
	const std::vector<UserLeagueRecord>& settled() const { return newRecords; }
	// Whether the player has a home match against that team left in that phase.
	bool isOpen(const std::string& phase, std::int64_t opponent) const;
	const PvpUser* nextQualifierOpponent() const; // null after the last one

	// How likely the first team is to beat the other and get through.
	double chance(const UserLeagueView& team, const UserLeagueView& other) const;

private:
	struct Fixture {
		std::size_t home, away; // places in the stage
		int leg;                // between those two, from 0
		engine::DateTime due;
	};
	Stage begin(const LeaguePhase& phase, const std::vector<std::int64_t>& userIds) const;
	std::vector<Fixture> fixturesOf(const Stage& stage) const;
	void play(Stage& stage, engine::DateTime now);
	const UserLeagueRecord* played(const std::string& phase, std::int64_t home, std::int64_t away, int leg) const;
	static std::vector<std::int64_t> qualified(const Stage& stage);

	League league;
	std::vector<PvpUser> entrants;
	std::vector<UserLeagueRecord> records; // the oldest first
	std::vector<UserLeagueRecord> newRecords;
	std::vector<Stage> all;
};
