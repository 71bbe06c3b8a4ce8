#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/UserAchievement.h"

#include <cstdint>
#include <vector>

class UserAchievementDao : public TableDao<UserAchievement> {
public:
	std::vector<UserAchievement> listByTypeId(std::int64_t mainTypeId) const;
	bool checkHasCompletedAchievement() const;
	bool checkHasCompletedAchievementWithMainType(std::int64_t mainTypeId) const;
};
ACCESS(UserAchievementDao, userAchievementDao)
