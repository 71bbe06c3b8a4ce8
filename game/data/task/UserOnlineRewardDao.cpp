#include "game/data/task/UserOnlineRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserOnlineReward, .group = TableGroup::User, .key = "id")
ACCESS_OBJECT(UserOnlineRewardDao, userOnlineRewardDao)

std::optional<UserOnlineReward> UserOnlineRewardDao::findLatestUnreceivedReward() const {
	return getCachObject<UserOnlineReward>(
		"select * from UserOnlineReward where received=0 order by targetIndex asc limit 1");
}
