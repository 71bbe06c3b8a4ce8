#include "game/data/campaign/PveTeamFootballerDao.h"

TABLE(PveTeamFootballer, .group = TableGroup::GameData, .indexes = {"tollgateId"})

std::vector<PveTeamFootballer> PveTeamFootballerDao::getFootballersByTollgateId(std::int64_t tollgateId) const {
	return queryCachObject<PveTeamFootballer>(
		"select * from PveTeamFootballer where tollgateId = ? order by position asc", tollgateId);
}
