#pragma once

#include "game/data/club/UserConsortiumTask.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class UserConsortiumTaskDao : public TableDao<UserConsortiumTask> {
public:
	// The tasks taken on.
	std::int32_t countReceivedTask() const;
	// The board's slots in board order.
	std::vector<UserConsortiumTask> listCurrentTasks() const;
	bool hasFinishedTask() const;
};
ACCESS(UserConsortiumTaskDao, userConsortiumTaskDao)
