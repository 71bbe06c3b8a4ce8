#include "game/data/reward/RewardDetailsRandomDao.h"

#include "game/data/reward/RewardDetailsRandomType.h"

TABLE(RewardDetailsRandom, .group = TableGroup::Reward, .indexes = {"rewardDetailsId"})

std::string RewardDetailsRandom::getSpallQualityByType() const {
	if (type == RewardDetailsRandomType::SPALL_RED_WITH_POSITION) return "RED";
	if (type == RewardDetailsRandomType::SPALL_PURPLE_WITH_POSITION) return "PURPLE";
	if (type == RewardDetailsRandomType::SPALL_ORANGE_WITH_POSITION) return "ORANGE";
	return "";
}

std::vector<RewardDetailsRandom> RewardDetailsRandomDao::getByRewardDetailsId(std::int64_t rewardDetailsId) const {
	return queryCachObject<RewardDetailsRandom>(
		"select * from RewardDetailsRandom where rewardDetailsId=? order by id", rewardDetailsId);
}
