#include "game/data/activity/UserActivityRecordDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserActivityRecord, .group = TableGroup::User, .key = "activityId")
ACCESS_OBJECT(UserActivityRecordDao, userActivityRecordDao)

bool UserActivityRecordDao::hasActivityRecord(std::int64_t activityId) const {
	return scalar("select count(*)>0 from UserActivityRecord where activityId=?", activityId) > 0;
}
