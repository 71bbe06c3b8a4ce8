#include "game/data/task/DailyTaskDao.h"

#include "game/data/database/DaoManager.h"

TABLE(DailyTask, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(DailyTaskDao, dailyTaskDao)

std::optional<DailyTask> DailyTaskDao::getRecordById(std::int64_t id) const {
	return getCachObject<DailyTask>("select * from DailyTask where id=?", id);
}
