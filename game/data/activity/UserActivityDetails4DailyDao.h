#pragma once

#include "game/data/activity/UserActivityDetails4Daily.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>

class UserActivityDetails4DailyDao : public TableDao<UserActivityDetails4Daily> {
public:
	std::optional<UserActivityDetails4Daily> getDetails(std::int64_t activityId, const std::string& dateStr) const;
};
ACCESS(UserActivityDetails4DailyDao, userActivityDetails4DailyDao)
