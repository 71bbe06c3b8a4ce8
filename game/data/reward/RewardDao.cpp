#include "game/data/reward/RewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Reward, .group = TableGroup::Reward, .key = "id")
ACCESS_OBJECT(RewardDao, rewardDao)
