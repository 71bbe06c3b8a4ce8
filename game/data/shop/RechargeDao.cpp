#include "game/data/shop/RechargeDao.h"

TABLE(Recharge, .group = TableGroup::GameData, .key = "id")

std::vector<Recharge> RechargeDao::listAll() const {
	return queryCachObject<Recharge>("select * from Recharge order by id asc");
}

std::optional<Recharge> RechargeDao::getRechargeById(std::int64_t id) const {
	return getCachObject<Recharge>("select * from Recharge where id=?", id);
}
