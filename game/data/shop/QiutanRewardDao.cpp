#include "game/data/shop/QiutanRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(QiutanReward, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(QiutanRewardDao, qiutanRewardDao)

std::optional<QiutanReward> QiutanRewardDao::getById(std::int64_t id) const {
	return getCachObject<QiutanReward>("select * from QiutanReward where id=?", id);
}
