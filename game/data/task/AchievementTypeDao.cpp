#include "game/data/task/AchievementTypeDao.h"

TABLE(AchievementType, .group = TableGroup::GameData)

std::vector<AchievementType> AchievementTypeDao::listAll() const {
	return queryCachObject<AchievementType>("select * from AchievementType order by id asc");
}
