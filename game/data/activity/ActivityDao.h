#pragma once

#include "game/data/activity/Activity.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class ActivityDao : public TableDao<Activity> {
public:
	std::optional<Activity> findById(std::int64_t id) const;
};
