#pragma once

#include "engine/core/DateTime.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserActivityDetailsDao : public TableDao<UserActivityDetails> {
public:
	// Rewards not yet received first.
	std::vector<UserActivityDetails> listAllByActivity(std::int64_t activityId) const;
	std::vector<UserActivityDetails> listAllByActivityKeepOrder(std::int64_t activityId) const;
	std::optional<UserActivityDetails> getUserActivityDetails(
		std::int64_t activityId, bool finished, bool received, engine::DateTime dayStart) const;
	// The two goals with the smallest targets.
	std::vector<UserActivityDetails> listTop2ByActivity(std::int64_t activityId) const;
	bool hasFinishedButUnreceivedRecord(std::int64_t activityId) const;
};
