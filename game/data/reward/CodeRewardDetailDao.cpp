#include "game/data/reward/CodeRewardDetailDao.h"

TABLE(CodeRewardDetail, .group = TableGroup::GameData, .key = "id", .indexes = {"rewardId"})

std::optional<RewardDetail> CodeRewardDetailDao::loadById(std::int64_t id) const {
	return getCachObject<RewardDetail>("select * from CodeRewardDetail where id=?", id);
}

std::vector<RewardDetail> CodeRewardDetailDao::listByRewardId(std::int64_t rewardId) const {
	return queryCachObject<RewardDetail>("select * from CodeRewardDetail where rewardId=? order by id asc", rewardId);
}

void CodeRewardDetailDao::insertIfNecessary(const std::vector<RewardDetail>& details) const {
	for (const RewardDetail& detail : details) {
		if (loadById(detail.id)) continue;
		remove(detail.id); // one that was changed outside the game
		CodeRewardDetail row;
		static_cast<RewardDetail&>(row) = detail;
		insert(row);
	}
}
