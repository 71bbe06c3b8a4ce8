#include "game/data/event/UserEventDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserEvent, .group = TableGroup::User, .key = "id")
ACCESS_OBJECT(UserEventDao, userEventDao)
