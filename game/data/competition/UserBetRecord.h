#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One bet that the player placed on a team in a league phase and subgroup.
struct UserBetRecord : CachObject {
	std::int64_t id = 0;           // bet id given by the server
	std::int64_t userId = 0;       // the betting player
	std::int64_t leagueId = 0;     // league season
	std::string phase;             // phase name the bet belongs to
	std::int32_t subGroup = 0;     // subgroup (or pairing) the bet belongs to
	std::int64_t targetUserId = 0; // the team bet on
	std::string betType;
	std::int32_t betAmount = 0;     // amount staked
	std::string createTimeFormated; // creation time as a date-time text
	FIELDS(UserBetRecord, id, userId, leagueId, phase, subGroup, targetUserId, betType, betAmount, createTimeFormated)
	ALL_SIGNED()
};
