#include "game/data/club/ConsortiumRewardDao.h"

TABLE(ConsortiumReward, .group = TableGroup::GameData)
