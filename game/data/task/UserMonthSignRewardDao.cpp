#include "game/data/task/UserMonthSignRewardDao.h"

TABLE(UserMonthSignReward, .group = TableGroup::User, .key = "id", .changes = {Update})

bool UserMonthSignRewardDao::hasFinishedButUnreceivedRecord() const {
	return !queryCachObject<UserMonthSignReward>(
		"select * from UserMonthSignReward where finished=1 and received=0 limit 1")
				.empty();
}
