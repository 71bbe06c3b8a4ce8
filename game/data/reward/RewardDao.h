#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/Reward.h"

#include <cstdint>
#include <optional>
#include <vector>

class RewardDao : public TableDao<Reward> {
public:
	std::optional<Reward> getById(std::int64_t id) const;
	// Replaces those already there.
	void insertForce(const std::vector<Reward>& rewards) const;
};
ACCESS(RewardDao, rewardDao)
