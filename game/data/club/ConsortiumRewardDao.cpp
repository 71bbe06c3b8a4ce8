#include "game/data/club/ConsortiumRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ConsortiumReward, .group = TableGroup::GameData)
ACCESS_OBJECT(ConsortiumRewardDao, consortiumRewardDao)
