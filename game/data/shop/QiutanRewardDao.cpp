#include "game/data/shop/QiutanRewardDao.h"

TABLE(QiutanReward, .group = TableGroup::GameData, .key = "id")

std::optional<QiutanReward> QiutanRewardDao::getById(std::int64_t id) const {
	return getCachObject<QiutanReward>("select * from QiutanReward where id=?", id);
}
