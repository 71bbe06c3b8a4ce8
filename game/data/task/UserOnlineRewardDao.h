#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserOnlineReward.h"

#include <optional>

class UserOnlineRewardDao : public TableDao<UserOnlineReward> {
public:
	// The current step of the ladder.
	std::optional<UserOnlineReward> findLatestUnreceivedReward() const;
};
ACCESS(UserOnlineRewardDao, userOnlineRewardDao)
