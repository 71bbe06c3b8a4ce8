#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/RewardDetailsRandom.h"

#include <cstdint>
#include <vector>

class RewardDetailsRandomDao : public TableDao<RewardDetailsRandom> {
public:
	std::vector<RewardDetailsRandom> getByRewardDetailsId(std::int64_t rewardDetailsId) const;
};
ACCESS(RewardDetailsRandomDao, rewardDetailsRandomDao)
