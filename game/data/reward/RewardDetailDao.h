#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/reward/PvpRewardDetailView.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <optional>
#include <set>
#include <vector>

class RewardDetailDao : public TableDao<RewardDetail> {
public:
	// What a package holds.
	std::vector<RewardDetail> listByRewardId(std::int64_t rewardId) const;
	std::optional<RewardDetail> loadById(std::int64_t id) const;
	// What two grades of the ranking matches bring, the lower one first.
	std::vector<PvpRewardDetailView> listRankRewardDetails(std::int32_t gradeOne, std::int32_t gradeTwo) const;

	// The packages of these items hold nothing else afterwards.
	void insertForce(const std::vector<RewardDetail>& details) const;
	static std::set<std::int64_t> getRewardId(const std::vector<RewardDetail>& details);
	void deleteByRewardId(std::int64_t rewardId) const;
	void deleteByDetailsId(std::int64_t detailsId) const { remove(detailsId); }
};
ACCESS(RewardDetailDao, rewardDetailDao)
