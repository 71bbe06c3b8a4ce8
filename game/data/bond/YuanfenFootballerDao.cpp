#include "game/data/bond/YuanfenFootballerDao.h"

TABLE(YuanfenFootballer, .group = TableGroup::GameData, .indexes = {"yuanfenStoneId"})

std::vector<std::int64_t> YuanfenFootballerDao::listByStoneId(std::int64_t stoneId) const {
	std::vector<std::int64_t> cards;
	for (const YuanfenFootballer& member : queryCachObject<YuanfenFootballer>(
			 "select * from YuanfenFootballer where yuanfenStoneId=? order by yuanfenFootballerId asc", stoneId))
		cards.push_back(member.yuanfenFootballerId);
	return cards;
}
