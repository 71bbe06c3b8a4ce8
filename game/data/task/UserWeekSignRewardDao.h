#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserWeekSignReward.h"

class UserWeekSignRewardDao : public TableDao<UserWeekSignReward> {
public:
	bool hasFinishedButUnreceivedRecord() const;
};
ACCESS(UserWeekSignRewardDao, userWeekSignRewardDao)
