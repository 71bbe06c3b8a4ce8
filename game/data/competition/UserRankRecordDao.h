#pragma once

#include "game/data/competition/AttackRecordDao.h"
#include "game/data/competition/UserRankRecord.h"

class UserRankRecordDao : public AttackRecordDao<UserRankRecord> {};
ACCESS(UserRankRecordDao, userRankRecordDao)
