#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserDailyTaskReward.h"

#include <optional>

class UserDailyTaskRewardDao : public TableDao<UserDailyTaskReward> {
public:
	std::optional<UserDailyTaskReward> findReward() const;
	// There is only one row: that of a new day replaces the old one.
	void changeOrUpdate(const UserDailyTaskReward& reward) const;
	void changeOrUpdate(const std::optional<UserDailyTaskReward>& reward) const {
		if (reward) changeOrUpdate(*reward);
	}
	void receive(Change, const UserDailyTaskReward& reward) const { changeOrUpdate(reward); }
};
ACCESS(UserDailyTaskRewardDao, userDailyTaskRewardDao)
