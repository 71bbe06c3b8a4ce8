#pragma once

#include "game/data/competition/UserArenaRecord.h"
#include "game/data/database/TableDao.h"

class UserArenaRecordDao : public TableDao<UserArenaRecord> {};
