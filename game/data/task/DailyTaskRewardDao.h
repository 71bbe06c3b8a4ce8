#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/DailyTaskReward.h"

#include <cstdint>
#include <optional>

class DailyTaskRewardDao : public TableDao<DailyTaskReward> {
public:
	std::optional<DailyTaskReward> getRecordByIndex(std::int32_t index) const;
};
ACCESS(DailyTaskRewardDao, dailyTaskRewardDao)
