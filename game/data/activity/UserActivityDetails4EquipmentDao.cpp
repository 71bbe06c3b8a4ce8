#include "game/data/activity/UserActivityDetails4EquipmentDao.h"

#include <algorithm>

TABLE(UserActivityDetails4Equipment, .group = TableGroup::User, .key = "activityId", .changes = {Add, Update})

int UserActivityDetails4Equipment::signMax() const {
	int longest = 0;
	int current = 0;
	for (const char day : signInfo) {
		current = day == '1' ? current + 1 : 0;
		longest = std::max(longest, current);
	}
	return longest;
}

std::optional<UserActivityDetails4Equipment> UserActivityDetails4EquipmentDao::getByActivityId(
	std::int64_t activityId) const {
	return getCachObject<UserActivityDetails4Equipment>(
		"select * from UserActivityDetails4Equipment where activityId=? limit 1", activityId);
}
