#include "game/data/task/UserMonthSignRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserMonthSignReward, .group = TableGroup::User)
ACCESS_OBJECT(UserMonthSignRewardDao, userMonthSignRewardDao)
