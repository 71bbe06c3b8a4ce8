#pragma once

#include "game/data/activity/Activity.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class ActivityDao : public TableDao<Activity> {
public:
	// Those running now.
	std::vector<Activity> listAll() const;
	std::optional<Activity> findByType(const std::string& typeName) const;
	// Whether or not it is running.
	std::optional<Activity> findById(std::int64_t id) const;
};
ACCESS(ActivityDao, activityDao)
