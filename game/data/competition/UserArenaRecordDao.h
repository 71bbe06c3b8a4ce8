#pragma once

#include "game/data/competition/AttackRecordDao.h"
#include "game/data/competition/UserArenaRecord.h"

class UserArenaRecordDao : public AttackRecordDao<UserArenaRecord> {};
ACCESS(UserArenaRecordDao, userArenaRecordDao)
