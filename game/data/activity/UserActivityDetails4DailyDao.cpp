#include "game/data/activity/UserActivityDetails4DailyDao.h"

TABLE(UserActivityDetails4Daily, .group = TableGroup::User, .key = "id", .indexes = {"activityId, dateStr"},
	.changes = {Add, Update})

std::optional<UserActivityDetails4Daily> UserActivityDetails4DailyDao::getDetails(
	std::int64_t activityId, const std::string& dateStr) const {
	return getCachObject<UserActivityDetails4Daily>(
		"select * from UserActivityDetails4Daily where activityId=? and dateStr=?", activityId, dateStr);
}
