#pragma once

#include "game/data/competition/PvpUserWithArena.h"

#include <cstdint>
#include <string>

// A player as seen by other players: an opponent, or a line of the endless ranking.
struct PvpUser {
	std::int64_t userId = 0;
	std::int32_t level = 0;
	std::int64_t fightCapacity = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int64_t winCount = 0; // of ranking matches
	std::int64_t lostCount = 0;
	std::int32_t formationId = 0;
	std::int32_t grade = 0;           // on the ranking ladder
	std::int32_t maxEndlessIndex = 0; // the highest floor reached
	FIELDS_APART(PvpUser)

	explicit PvpUser(const PvpUserWithArena& arena); // an arena opponent, in the form that the match takes

	std::string getWinRate() const; // "33.33%"
};
