#include "game/data/reward/RewardDetailDao.h"

#include "game/data/database/DaoManager.h"

TABLE(RewardDetail, .group = TableGroup::Reward, .indexes = {"rewardId", "id"})
ACCESS_OBJECT(RewardDetailDao, rewardDetailDao)

std::vector<RewardDetail> RewardDetailDao::listByRewardId(std::int64_t rewardId) const {
	return queryCachObject<RewardDetail>("select * from RewardDetail where rewardId=? order by id asc", rewardId);
}

void RewardDetailDao::deleteByRewardId(std::int64_t rewardId) const {
	execute("delete from RewardDetail where rewardId = ?", rewardId);
}

void RewardDetailDao::deleteByDetailsId(std::int64_t detailsId) const {
	execute("delete from RewardDetail where id = ?", detailsId);
}

std::optional<RewardDetail> RewardDetailDao::loadById(std::int64_t id) const {
	return getCachObject<RewardDetail>("select * from RewardDetail where id=?", id);
}
