#pragma once

#include "game/data/activity/UserActivityDetails4Equipment.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class UserActivityDetails4EquipmentDao : public TableDao<UserActivityDetails4Equipment> {
public:
	std::optional<UserActivityDetails4Equipment> getByActivityId(std::int64_t activityId) const;
};
ACCESS(UserActivityDetails4EquipmentDao, userActivityDetails4EquipmentDao)
