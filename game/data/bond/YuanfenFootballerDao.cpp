#include "game/data/bond/YuanfenFootballerDao.h"

#include "game/data/database/DaoManager.h"

TABLE(YuanfenFootballer, .group = TableGroup::GameData, .indexes = {"yuanfenStoneId"})
ACCESS_OBJECT(YuanfenFootballerDao, yuanfenFootballerDao)

std::vector<YuanfenFootballer> YuanfenFootballerDao::listByStoneId(std::int64_t stoneId) const {
	return queryCachObject<YuanfenFootballer>(
		"select * from YuanfenFootballer where yuanfenStoneId=? order by yuanfenFootballerId asc", stoneId);
}
