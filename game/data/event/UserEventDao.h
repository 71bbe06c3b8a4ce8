#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/UserEvent.h"

#include <vector>

class UserEventDao : public TableDao<UserEvent> {
public:
	// Those under way: ones with a reward waiting come first, newer ones before older.
	std::vector<UserEvent> listAll() const;
	bool checkHasEventRedPoint() const;
};
ACCESS(UserEventDao, userEventDao)
