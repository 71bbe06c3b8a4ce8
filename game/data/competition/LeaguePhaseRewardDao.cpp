#include "game/data/competition/LeaguePhaseRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(LeaguePhaseReward, .group = TableGroup::Activity)
ACCESS_OBJECT(LeaguePhaseRewardDao, leaguePhaseRewardDao)

std::vector<LeaguePhaseReward> LeaguePhaseRewardDao::getRecordsByLeagueId(std::int64_t leagueId) const {
	return queryCachObject<LeaguePhaseReward>(
		"select * from LeaguePhaseReward where leagueId=? and type!='RANDOM' and type!='SEMIFINAL' order by id desc",
		leagueId);
}
