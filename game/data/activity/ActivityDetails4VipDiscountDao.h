#pragma once

#include "game/data/activity/ActivityDetails4VipDiscount.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class ActivityDetails4VipDiscountDao : public TableDao<ActivityDetails4VipDiscount> {
public:
	std::vector<ActivityDetails4VipDiscount> listByActivityId(std::int64_t activityId) const;
};
ACCESS(ActivityDetails4VipDiscountDao, activityDetails4VipDiscountDao)
