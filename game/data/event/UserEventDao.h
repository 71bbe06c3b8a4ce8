#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/UserEvent.h"

#include <vector>

class UserEventDao : public TableDao<UserEvent> {
public:
	// Those under way: first the ones whose reward waits, the newest before the others.
	std::vector<UserEvent> listAll() const;
	bool checkHasEventRedPoint() const;
};
ACCESS(UserEventDao, userEventDao)
