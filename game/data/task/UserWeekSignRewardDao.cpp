#include "game/data/task/UserWeekSignRewardDao.h"

TABLE(UserWeekSignReward, .group = TableGroup::User, .key = "id", .changes = {Update})

bool UserWeekSignRewardDao::hasFinishedButUnreceivedRecord() const {
	return !queryCachObject<UserWeekSignReward>(
		"select * from UserWeekSignReward where finished=1 and received=0 limit 1")
				.empty();
}
