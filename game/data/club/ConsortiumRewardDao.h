#pragma once

#include "game/data/club/ConsortiumReward.h"
#include "game/data/database/TableDao.h"

class ConsortiumRewardDao : public TableDao<ConsortiumReward> {};
ACCESS(ConsortiumRewardDao, consortiumRewardDao)
