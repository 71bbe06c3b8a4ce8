#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserDailyTaskReward.h"

#include <optional>

class UserDailyTaskRewardDao : public TableDao<UserDailyTaskReward> {
public:
	std::optional<UserDailyTaskReward> findReward() const;
	// There is one row, the present day's: a row of another day replaces it.
	void changeOrUpdate(const UserDailyTaskReward& row) const;
};
