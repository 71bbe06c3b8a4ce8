#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/CodeRewardDetail.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <optional>
#include <vector>

class CodeRewardDetailDao : public TableDao<CodeRewardDetail> {
public:
	std::optional<RewardDetail> loadById(std::int64_t id) const;
	// The mail content and reward confirmation cells of gift mails.
	std::vector<RewardDetail> listByRewardId(std::int64_t rewardId) const;
};
