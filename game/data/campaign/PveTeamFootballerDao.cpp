#include "game/data/campaign/PveTeamFootballerDao.h"

#include "game/data/database/DaoManager.h"

TABLE(PveTeamFootballer, .group = TableGroup::GameData, .indexes = {"tollgateId"})
ACCESS_OBJECT(PveTeamFootballerDao, pveTeamFootballerDao)

std::vector<PveTeamFootballer> PveTeamFootballerDao::getFootballersByTollgateId(std::int64_t tollgateId) const {
	return queryCachObject<PveTeamFootballer>(
		"select * from PveTeamFootballer where tollgateId = ? order by position asc", tollgateId);
}
