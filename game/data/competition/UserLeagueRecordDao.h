#pragma once

#include "game/data/competition/UserLeagueRecord.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>

class UserLeagueRecordDao : public TableDao<UserLeagueRecord> {
public:
	// The group-stage match of the two teams in that order.
	std::optional<UserLeagueRecord> getGroup32Record(std::int64_t leagueId, const std::string& phase,
		std::int64_t challengeUserId, std::int64_t opponentUserId) const;
	// Match number `index` (from 0, by id) between the two teams, in that order, in a knockout phase.
	std::optional<UserLeagueRecord> getEliminateRecord(std::int64_t leagueId, const std::string& phase,
		std::int64_t challengeUserId, std::int64_t opponentUserId, std::int32_t index) const;
	// The newest match in which the given team played away.
	std::optional<UserLeagueRecord> getLastRecordByOpponentUserId(std::int64_t userId) const;
};
ACCESS(UserLeagueRecordDao, userLeagueRecordDao)
