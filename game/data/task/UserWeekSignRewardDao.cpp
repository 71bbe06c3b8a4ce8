#include "game/data/task/UserWeekSignRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserWeekSignReward, .group = TableGroup::User, .key = "id")
ACCESS_OBJECT(UserWeekSignRewardDao, userWeekSignRewardDao)

bool UserWeekSignRewardDao::hasFinishedButUnreceivedRecord() const {
	return !queryCachObject<UserWeekSignReward>(
		"select * from UserWeekSignReward where finished=1 and received=0 limit 1")
				.empty();
}
