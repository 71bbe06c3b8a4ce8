#include "game/data/device/TDGADailyTaskDao.h"

#include "game/data/time/GameTime.h"

TABLE(TDGADailyTask, .group = TableGroup::Device)

TDGADailyTask TDGADailyTask::createTask(const std::string& name, std::int64_t userId) {
	TDGADailyTask task;
	task.name = name;
	task.userId = userId;
	task.createDate = GameTime::instance().currentTime();
	return task;
}

std::optional<TDGADailyTask> TDGADailyTaskDao::getTaskByNameAndUser(
	const std::string& name, std::int64_t userId) const {
	return getCachObject<TDGADailyTask>("select * from TDGADailyTask where name=? and userId=?", name, userId);
}

std::optional<TDGADailyTask> TDGADailyTaskDao::getCurrentTaskByUser(std::int64_t userId) const {
	return getCachObject<TDGADailyTask>("select * from TDGADailyTask where userId=? limit 1", userId);
}

std::vector<TDGADailyTask> TDGADailyTaskDao::listAll() const {
	return queryCachObject<TDGADailyTask>("select * from TDGADailyTask");
}

void TDGADailyTaskDao::updateCompleted(const TDGADailyTask& task) const {
	std::optional<TDGADailyTask> stored = getTaskByNameAndUser(task.name, task.userId);
	if (!stored) return;
	stored->sentComplete = true;
	execute("update TDGADailyTask set sentComplete=1,checkSum=? where name=? and userId=?", stored->generateCheckSum(),
		task.name, task.userId);
}

void TDGADailyTaskDao::deleteAllTasksByUser(std::int64_t userId) const {
	execute("delete from TDGADailyTask where userId=?", userId);
}
