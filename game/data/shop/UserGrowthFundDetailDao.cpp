#include "game/data/shop/UserGrowthFundDetailDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserGrowthFundDetail, .group = TableGroup::User, .key = "id", .updates = "received", .indexes = {"id"})
ACCESS_OBJECT(UserGrowthFundDetailDao, userGrowthFundDetailDao)

std::optional<UserGrowthFundDetail> UserGrowthFundDetailDao::getById(std::int64_t id) const {
	return getCachObject<UserGrowthFundDetail>("select * from UserGrowthFundDetail where id=?", id);
}

std::vector<UserGrowthFundDetail> UserGrowthFundDetailDao::listAll() const {
	return queryCachObject<UserGrowthFundDetail>("select * from UserGrowthFundDetail order by received asc, id asc");
}

std::int32_t UserGrowthFundDetailDao::totalCash(bool receivedboolean) const {
	return scalar("select COALESCE(sum(fd.rewardCashCoin),0) from UserGrowthFundDetail ud, GrowthFundDetail fd where "
				  "ud.growthFundDetailId = fd.id and ud.received=?",
		receivedboolean);
}
