#include "game/data/shop/QiutanActivityRewardDao.h"

TABLE(QiutanActivityReward, .group = TableGroup::User, .key = "id")

std::int64_t QiutanActivityRewardDao::getCurrentActivityId() const {
	const std::vector<QiutanActivityReward> offer = listAll();
	return offer.empty() ? 0 : offer.front().qiutanActivityId;
}

std::vector<QiutanActivityReward> QiutanActivityRewardDao::listAll() const {
	return queryCachObject<QiutanActivityReward>("select * from QiutanActivityReward order by id asc");
}
