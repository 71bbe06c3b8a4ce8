#include "game/data/activity/UserActivityRecordDao.h"

TABLE(UserActivityRecord, .group = TableGroup::User, .key = "activityId", .changes = {Add})

bool UserActivityRecordDao::hasActivityRecord(std::int64_t activityId) const {
	return scalar("select count(*)>0 from UserActivityRecord where activityId=?", activityId) > 0;
}
