#include "game/data/activity/ActivityDetails4LeadDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ActivityDetails4Lead, .group = TableGroup::Activity, .indexes = {"activityId"})
ACCESS_OBJECT(ActivityDetails4LeadDao, activityDetails4LeadDao)

std::vector<ActivityDetails4Lead> ActivityDetails4LeadDao::listByActivityId(std::int64_t activityId) const {
	return queryCachObject<ActivityDetails4Lead>(
		"select * from ActivityDetails4Lead where activityId=? order by id asc", activityId);
}
