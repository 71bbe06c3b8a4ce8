#include "game/data/competition/UserBetRecordDao.h"

TABLE(UserBetRecord, .group = TableGroup::User, .key = "id", .indexes = {"leagueId, phase, subGroup"}, .changes = {Add})

std::optional<UserBetRecord> UserBetRecordDao::getByLeaguePhaseSubGroup(
	std::int64_t leagueId, const std::string& phase, std::int32_t subGroup) const {
	return getCachObject<UserBetRecord>(
		"select * from UserBetRecord where leagueId=? and phase=? and subGroup=?", leagueId, phase, subGroup);
}
