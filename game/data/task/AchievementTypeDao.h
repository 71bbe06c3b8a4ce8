#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/AchievementType.h"

#include <vector>

class AchievementTypeDao : public TableDao<AchievementType> {
public:
	std::vector<AchievementType> listAll() const;
};
ACCESS(AchievementTypeDao, achievementTypeDao)
