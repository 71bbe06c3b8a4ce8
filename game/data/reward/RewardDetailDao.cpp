#include "game/data/reward/RewardDetailDao.h"

#include "game/data/competition/PvpReward.h"

FIELDS_OF(RewardDetail, id, itemName, rewardId, linkId, percent, amount, type)

TABLE(RewardDetail, .group = TableGroup::Reward, .key = "id", .indexes = {"rewardId"})

std::vector<RewardDetail> RewardDetailDao::listByRewardId(std::int64_t rewardId) const {
	return queryCachObject<RewardDetail>("select * from RewardDetail where rewardId=? order by id asc", rewardId);
}

std::optional<RewardDetail> RewardDetailDao::loadById(std::int64_t id) const {
	return getCachObject<RewardDetail>("select * from RewardDetail where id=?", id);
}

std::vector<PvpRewardDetailView> RewardDetailDao::listRankRewardDetails(
	std::int32_t gradeOne, std::int32_t gradeTwo) const {
	return queryCachObject<PvpRewardDetailView>(
		"select rd.*,pr.beginRank as grade from PvpReward pr,RewardDetail rd "
		"where pr.type=? and pr.rewardId=rd.rewardId and (pr.beginRank=? or pr.beginRank=?) order by pr.beginRank asc",
		PvpReward::RANK_TYPE, gradeOne, gradeTwo);
}

void RewardDetailDao::insertForce(const std::vector<RewardDetail>& details) const {
	for (const std::int64_t rewardId : getRewardId(details)) deleteByRewardId(rewardId);
	for (const RewardDetail& detail : details) {
		deleteByDetailsId(detail.id); // it may have belonged to another package
		insert(detail);
	}
}

std::set<std::int64_t> RewardDetailDao::getRewardId(const std::vector<RewardDetail>& details) {
	std::set<std::int64_t> ids;
	for (const RewardDetail& detail : details) ids.insert(detail.rewardId);
	return ids;
}

void RewardDetailDao::deleteByRewardId(std::int64_t rewardId) const {
	execute("delete from RewardDetail where rewardId=?", rewardId);
}
