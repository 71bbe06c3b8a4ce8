#include "game/data/competition/PvpRewardDao.h"

TABLE(PvpReward, .group = TableGroup::GameData, .indexes = {"type"})

std::optional<PvpReward> PvpRewardDao::getRecordByRankAndType(
	std::int64_t beginRank, std::int64_t endRank, const std::string& type) const {
	return getCachObject<PvpReward>(
		"select * from PvpReward where type=? and beginRank <=? and endRank >=?", type, beginRank, endRank);
}

std::vector<PvpReward> PvpRewardDao::listArenaRewards() const {
	return queryCachObject<PvpReward>("select * from PvpReward where type=? order by id asc", "ARENA");
}
