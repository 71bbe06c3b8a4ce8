#pragma once

#include "game/data/activity/ActivityDetails.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class ActivityDetailsDao : public TableDao<ActivityDetails> {
public:
	std::optional<ActivityDetails> getById(std::int64_t id) const;
};
ACCESS(ActivityDetailsDao, activityDetailsDao)
