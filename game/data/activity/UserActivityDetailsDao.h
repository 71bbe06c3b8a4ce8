#pragma once

#include "engine/core/DateTime.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserActivityDetailsDao : public TableDao<UserActivityDetails> {
public:
	// Unreceived ones first.
	std::vector<UserActivityDetails> listAllByActivity(std::int64_t activityId) const;
	std::vector<UserActivityDetails> listAllByActivityKeepOrder(std::int64_t activityId) const;
	// Every step of a daily activity, with what was reached since the day began.
	std::vector<UserActivityDetails> listAll4DailyType(std::int64_t activityId, engine::DateTime dayStart) const;
	std::optional<UserActivityDetails> getUserActivityDetails(
		std::int64_t activityId, bool finished, bool received, engine::DateTime dayStart) const;
	// The two goals with the smallest targets.
	std::vector<UserActivityDetails> listTop2ByActivity(std::int64_t activityId) const;
	// Whether a free reward is waiting.
	bool hasFinishedButUnreceivedRecord(std::int64_t activityId) const;
};
ACCESS(UserActivityDetailsDao, userActivityDetailsDao)
