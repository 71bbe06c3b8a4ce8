#pragma once

#include "game/data/competition/UserBetRecord.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>

class UserBetRecordDao : public TableDao<UserBetRecord> {
public:
	std::optional<UserBetRecord> getByLeaguePhaseSubGroup(
		std::int64_t leagueId, const std::string& phase, std::int32_t subGroup) const;
};
ACCESS(UserBetRecordDao, userBetRecordDao)
