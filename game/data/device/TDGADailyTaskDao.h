#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/TDGADailyTask.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class TDGADailyTaskDao : public TableDao<TDGADailyTask> {
public:
	std::optional<TDGADailyTask> getTaskByNameAndUser(const std::string& name, std::int64_t userId) const;
	std::optional<TDGADailyTask> getCurrentTaskByUser(std::int64_t userId) const;
	std::vector<TDGADailyTask> listAll() const;
	void updateCompleted(const TDGADailyTask& task) const;
	void deleteAllTasksByUser(std::int64_t userId) const;
};
ACCESS(TDGADailyTaskDao, tdgaDailyTaskDao)
