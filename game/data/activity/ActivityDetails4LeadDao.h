#pragma once

#include "game/data/activity/ActivityDetails4Lead.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class ActivityDetails4LeadDao : public TableDao<ActivityDetails4Lead> {
public:
	std::vector<ActivityDetails4Lead> listByActivityId(std::int64_t activityId) const;
};
ACCESS(ActivityDetails4LeadDao, activityDetails4LeadDao)
