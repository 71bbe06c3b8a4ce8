#include "game/data/activity/UserActivityDetails4DailyDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserActivityDetails4Daily, .group = TableGroup::User, .key = "id", .indexes = {"activityId, dateStr"})
ACCESS_OBJECT(UserActivityDetails4DailyDao, userActivityDetails4DailyDao)

std::optional<UserActivityDetails4Daily> UserActivityDetails4DailyDao::getDetails(
	std::int64_t activityId, const std::string& dateStr) const {
	return getCachObject<UserActivityDetails4Daily>(
		"select * from UserActivityDetails4Daily where activityId=? and dateStr=?", activityId, dateStr);
}
