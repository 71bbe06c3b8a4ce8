#include "game/data/device/RedPointDao.h"

#include "game/data/database/DaoManager.h"

ACCESS_OBJECT(RedPointDao, redPointDao)
