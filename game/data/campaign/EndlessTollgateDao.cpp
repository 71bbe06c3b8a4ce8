#include "game/data/campaign/EndlessTollgateDao.h"

TABLE(EndlessTollgate, .group = TableGroup::GameData, .key = "id")

std::optional<EndlessTollgate> EndlessTollgateDao::getByIndex(std::int64_t index) const {
	return getCachObject<EndlessTollgate>("select * from EndlessTollgate where tollgateIndex=?", index);
}

std::optional<EndlessTollgate> EndlessTollgateDao::getById(std::int64_t id) const {
	return getCachObject<EndlessTollgate>("select * from EndlessTollgate where id=?", id);
}

std::vector<EndlessTollgate> EndlessTollgateDao::listHaveRewardTollgate() const {
	return queryCachObject<EndlessTollgate>("select * from EndlessTollgate where rewardId!=0");
}

std::vector<EndlessTollgate> EndlessTollgateDao::listBetweenTollgates(
	std::int32_t beginIndex, std::int32_t endIndex) const {
	return queryCachObject<EndlessTollgate>(
		"select * from EndlessTollgate where tollgateIndex>=? and tollgateIndex<? order by id", beginIndex, endIndex);
}
