#include "game/data/task/UserOnlineRewardDao.h"

TABLE(UserOnlineReward, .group = TableGroup::User, .key = "id", .changes = {Update})

std::optional<UserOnlineReward> UserOnlineRewardDao::findLatestUnreceivedReward() const {
	return getCachObject<UserOnlineReward>(
		"select * from UserOnlineReward where received=0 order by targetIndex asc limit 1");
}
