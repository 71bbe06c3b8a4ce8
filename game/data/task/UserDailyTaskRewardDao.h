#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserDailyTaskReward.h"

#include <optional>

class UserDailyTaskRewardDao : public TableDao<UserDailyTaskReward> {
public:
	std::optional<UserDailyTaskReward> findReward() const;
};
