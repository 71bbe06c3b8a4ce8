#include "game/data/competition/UserArenaRecordDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserArenaRecord, .group = TableGroup::User, .key = "id", .updates = "status")
ACCESS_OBJECT(UserArenaRecordDao, userArenaRecordDao)
