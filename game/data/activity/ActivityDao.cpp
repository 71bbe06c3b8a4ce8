#include "game/data/activity/ActivityDao.h"

#include "game/data/time/GameTime.h"

FIELDS_OF(Activity, id, name, typeName, startDateTime, endDateTime)

TABLE(Activity, .group = TableGroup::Activity, .key = "id")

std::vector<Activity> ActivityDao::listAll() const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return queryCachObject<Activity>(
		"select * from Activity where startDateTime<=? and endDateTime>=? order by id asc", now, now);
}

std::optional<Activity> ActivityDao::findByType(const std::string& typeName) const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return getCachObject<Activity>(
		"select * from Activity where typeName=? and startDateTime<=? and endDateTime>=? limit 1", typeName, now, now);
}

std::optional<Activity> ActivityDao::findById(std::int64_t id) const {
	return getCachObject<Activity>("select * from Activity where id=?", id);
}
