#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserMonthSignReward.h"

class UserMonthSignRewardDao : public TableDao<UserMonthSignReward> {
public:
	bool hasFinishedButUnreceivedRecord() const;
};
ACCESS(UserMonthSignRewardDao, userMonthSignRewardDao)
