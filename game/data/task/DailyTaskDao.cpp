#include "game/data/task/DailyTaskDao.h"

TABLE(DailyTask, .group = TableGroup::GameData, .key = "id")

std::optional<DailyTask> DailyTaskDao::getRecordById(std::int64_t id) const {
	return getCachObject<DailyTask>("select * from DailyTask where id=?", id);
}
