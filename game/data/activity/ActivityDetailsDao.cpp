#include "game/data/activity/ActivityDetailsDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ActivityDetails, .group = TableGroup::Activity, .key = "id")
ACCESS_OBJECT(ActivityDetailsDao, activityDetailsDao)

std::optional<ActivityDetails> ActivityDetailsDao::getById(std::int64_t id) const {
	return getCachObject<ActivityDetails>("select * from ActivityDetails where id=?", id);
}
