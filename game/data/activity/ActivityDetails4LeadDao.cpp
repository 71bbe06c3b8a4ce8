#include "game/data/activity/ActivityDetails4LeadDao.h"

TABLE(ActivityDetails4Lead, .group = TableGroup::Activity, .indexes = {"activityId"})

std::vector<ActivityDetails4Lead> ActivityDetails4LeadDao::listByActivityId(std::int64_t activityId) const {
	return queryCachObject<ActivityDetails4Lead>(
		"select * from ActivityDetails4Lead where activityId=? order by id asc", activityId);
}
