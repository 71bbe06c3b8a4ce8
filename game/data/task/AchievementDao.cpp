#include "game/data/task/AchievementDao.h"

FIELDS_OF(
	Achievement, id, mainTypeId, achievementType, name, desc, orderIndex, achievementTarget, rewardId, rewardDetails)

TABLE(Achievement, .group = TableGroup::GameData, .key = "id")

std::optional<Achievement> AchievementDao::getById(std::int64_t id) const {
	return getCachObject<Achievement>("select * from Achievement where id=?", id);
}
