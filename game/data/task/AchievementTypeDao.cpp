#include "game/data/task/AchievementTypeDao.h"

#include "game/data/database/DaoManager.h"

TABLE(AchievementType, .group = TableGroup::GameData)
ACCESS_OBJECT(AchievementTypeDao, achievementTypeDao)

std::vector<AchievementType> AchievementTypeDao::listAll() const {
	return queryCachObject<AchievementType>("select * from AchievementType order by id asc");
}
