#include "game/data/reward/RewardDetailsRandomDao.h"

#include "game/data/database/DaoManager.h"

TABLE(RewardDetailsRandom, .group = TableGroup::Reward, .indexes = {"rewardDetailsId"})
ACCESS_OBJECT(RewardDetailsRandomDao, rewardDetailsRandomDao)

std::vector<RewardDetailsRandom> RewardDetailsRandomDao::getByRewardDetailsId(std::int64_t rewardDetailsId) const {
	return queryCachObject<RewardDetailsRandom>(
		"select * from RewardDetailsRandom where rewardDetailsId=? order by id", rewardDetailsId);
}
