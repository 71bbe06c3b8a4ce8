#include "game/data/shop/QiutanActivityRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(QiutanActivityReward, .group = TableGroup::User, .key = "id")
ACCESS_OBJECT(QiutanActivityRewardDao, qiutanActivityRewardDao)

std::vector<QiutanActivityReward> QiutanActivityRewardDao::listAll() const {
	return queryCachObject<QiutanActivityReward>("select * from QiutanActivityReward order by id asc");
}
