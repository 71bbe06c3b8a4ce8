#include "game/data/competition/UserRankRecordDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserRankRecord, .group = TableGroup::User, .key = "id", .updates = "status")
ACCESS_OBJECT(UserRankRecordDao, userRankRecordDao)
