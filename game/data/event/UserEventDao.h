#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/UserEvent.h"

class UserEventDao : public TableDao<UserEvent> {};
