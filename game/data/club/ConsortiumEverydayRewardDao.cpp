#include "game/data/club/ConsortiumEverydayRewardDao.h"

TABLE(ConsortiumEverydayReward, .group = TableGroup::User, .key = "id")

std::vector<ConsortiumReward> ConsortiumEverydayRewardDao::listByConsortiumCountAndConsortiumId(
	std::int32_t consortiumCount, std::int64_t consortiumId) const {
	return queryCachObject<ConsortiumReward>(
		"select cr.* from (select * from ConsortiumEverydayReward where consortiumCount=?) t left join "
		"ConsortiumReward cr on t.consortiumRewardId=cr.id where cr.consortiumId=? order by cr.id asc",
		consortiumCount, consortiumId);
}
