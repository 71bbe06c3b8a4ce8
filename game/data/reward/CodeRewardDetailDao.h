#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/CodeRewardDetail.h"

#include <cstdint>
#include <optional>
#include <vector>

class CodeRewardDetailDao : public TableDao<CodeRewardDetail> {
public:
	std::optional<RewardDetail> loadById(std::int64_t id) const;
	std::vector<RewardDetail> listByRewardId(std::int64_t rewardId) const;
	// Items already stored stay as they are.
	void insertIfNecessary(const std::vector<RewardDetail>& details) const;
};
ACCESS(CodeRewardDetailDao, codeRewardDetailDao)
