#include "game/data/competition/LeaguePhaseRewardDao.h"

TABLE(LeaguePhaseReward, .group = TableGroup::Activity)

std::vector<LeaguePhaseReward> LeaguePhaseRewardDao::getRecordsByLeagueId(std::int64_t leagueId) const {
	return queryCachObject<LeaguePhaseReward>(
		"select * from LeaguePhaseReward where leagueId=? and type!='RANDOM' and type!='SEMIFINAL' order by id desc",
		leagueId);
}
