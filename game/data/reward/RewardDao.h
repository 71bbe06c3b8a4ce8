#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/Reward.h"

class RewardDao : public TableDao<Reward> {};
