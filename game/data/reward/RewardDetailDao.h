#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <optional>
#include <vector>

class RewardDetailDao : public TableDao<RewardDetail> {
public:
	std::vector<RewardDetail> listByRewardId(std::int64_t rewardId) const;
	void deleteByRewardId(std::int64_t rewardId) const;
	void deleteByDetailsId(std::int64_t detailsId) const;
	std::optional<RewardDetail> loadById(std::int64_t id) const;
};
