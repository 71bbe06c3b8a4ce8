#include "game/data/activity/UserActivityDetails4EquipmentDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserActivityDetails4Equipment, .group = TableGroup::User, .key = "activityId")
ACCESS_OBJECT(UserActivityDetails4EquipmentDao, userActivityDetails4EquipmentDao)

std::optional<UserActivityDetails4Equipment> UserActivityDetails4EquipmentDao::getByActivityId(
	std::int64_t activityId) const {
	return getCachObject<UserActivityDetails4Equipment>(
		"select * from UserActivityDetails4Equipment where activityId=? limit 1", activityId);
}
