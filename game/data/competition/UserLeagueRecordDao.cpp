#include "game/data/competition/UserLeagueRecordDao.h"

TABLE(UserLeagueRecord, .group = TableGroup::User, .key = "id", .updates = "challengeScore, opponentScore",
	.indexes = {"opponentUserId"}, .changes = {Add, Update})

std::optional<UserLeagueRecord> UserLeagueRecordDao::getGroup32Record(
	std::int64_t leagueId, const std::string& phase, std::int64_t challengeUserId, std::int64_t opponentUserId) const {
	return getCachObject<UserLeagueRecord>(
		"select * from UserLeagueRecord where leagueId = ? and phase = ? and challengeUserId=? and opponentUserId=?",
		leagueId, phase, challengeUserId, opponentUserId);
}

std::optional<UserLeagueRecord> UserLeagueRecordDao::getEliminateRecord(std::int64_t leagueId, const std::string& phase,
	std::int64_t challengeUserId, std::int64_t opponentUserId, std::int32_t index) const {
	return getCachObject<UserLeagueRecord>("select * from UserLeagueRecord where leagueId = ? and phase = ? and "
										   "challengeUserId=? and opponentUserId=? order by id asc limit 1 offset ?",
		leagueId, phase, challengeUserId, opponentUserId, index);
}

std::optional<UserLeagueRecord> UserLeagueRecordDao::getLastRecordByOpponentUserId(std::int64_t userId) const {
	return getCachObject<UserLeagueRecord>(
		"select * from UserLeagueRecord where opponentUserId=? order by id desc", userId);
}
