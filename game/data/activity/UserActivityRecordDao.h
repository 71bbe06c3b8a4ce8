#pragma once

#include "game/data/activity/UserActivityRecord.h"
#include "game/data/database/TableDao.h"

#include <cstdint>

class UserActivityRecordDao : public TableDao<UserActivityRecord> {
public:
	bool hasActivityRecord(std::int64_t activityId) const;
};
ACCESS(UserActivityRecordDao, userActivityRecordDao)
