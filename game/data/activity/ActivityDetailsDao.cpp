#include "game/data/activity/ActivityDetailsDao.h"

TABLE(ActivityDetails, .group = TableGroup::Activity, .key = "id")

std::optional<ActivityDetails> ActivityDetailsDao::getById(std::int64_t id) const {
	return getCachObject<ActivityDetails>("select * from ActivityDetails where id=?", id);
}
