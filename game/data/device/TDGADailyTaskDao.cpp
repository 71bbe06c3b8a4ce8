#include "game/data/device/TDGADailyTaskDao.h"

#include "game/data/database/DaoManager.h"

TABLE(TDGADailyTask, .group = TableGroup::Device, .indexes = {"name, userId", "userId"})
ACCESS_OBJECT(TDGADailyTaskDao, tdgaDailyTaskDao)

std::optional<TDGADailyTask> TDGADailyTaskDao::getTaskByNameAndUser(
	const std::string& name, std::int64_t userId) const {
	return getCachObject<TDGADailyTask>("select * from TDGADailyTask where name=? and userId = ?", name, userId);
}

void TDGADailyTaskDao::deleteAllTasksByUser(std::int64_t userId) const {
	execute("delete from TDGADailyTask where userId = ?", userId);
}

std::optional<TDGADailyTask> TDGADailyTaskDao::getCurrentTaskByUser(std::int64_t userId) const {
	return getCachObject<TDGADailyTask>("select * from TDGADailyTask where userId = ? limit 1", userId);
}

std::vector<TDGADailyTask> TDGADailyTaskDao::listAll() const {
	return queryCachObject<TDGADailyTask>("select * from TDGADailyTask");
}
