#pragma once

#include "game/data/competition/LeaguePhaseReward.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class LeaguePhaseRewardDao : public TableDao<LeaguePhaseReward> {
public:
	std::vector<LeaguePhaseReward> getRecordsByLeagueId(std::int64_t leagueId) const;
};
ACCESS(LeaguePhaseRewardDao, leaguePhaseRewardDao)
