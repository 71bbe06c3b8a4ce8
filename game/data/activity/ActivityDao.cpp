#include "game/data/activity/ActivityDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Activity, .group = TableGroup::Activity, .indexes = {"id"})
ACCESS_OBJECT(ActivityDao, activityDao)

std::optional<Activity> ActivityDao::findById(std::int64_t id) const {
	return getCachObject<Activity>("select * from Activity where id=? ", id);
}
