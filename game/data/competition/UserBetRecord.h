#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A bet of the player on a team in the league.
struct UserBetRecord : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t leagueId = 0;
	std::string phase;
	std::int32_t subGroup = 0;     // the group or the pairing
	std::int64_t targetUserId = 0; // the team
	std::string betType;
	std::int32_t betAmount = 0; // in coins
	std::string createTimeFormated;
	FIELDS(UserBetRecord, id, userId, leagueId, phase, subGroup, targetUserId, betType, betAmount, createTimeFormated)
	ALL_SIGNED()
};
