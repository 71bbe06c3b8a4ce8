#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/DailyTask.h"

#include <cstdint>
#include <optional>

class DailyTaskDao : public TableDao<DailyTask> {
public:
	std::optional<DailyTask> getRecordById(std::int64_t id) const;
};
ACCESS(DailyTaskDao, dailyTaskDao)
