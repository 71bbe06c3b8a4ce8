#include "game/data/task/UserMonthSignRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserMonthSignReward, .group = TableGroup::User, .key = "id")
ACCESS_OBJECT(UserMonthSignRewardDao, userMonthSignRewardDao)

bool UserMonthSignRewardDao::hasFinishedButUnreceivedRecord() const {
	return !queryCachObject<UserMonthSignReward>(
		"select * from UserMonthSignReward where finished=1 and received=0 limit 1")
				.empty();
}
