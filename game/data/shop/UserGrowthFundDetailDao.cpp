#include "game/data/shop/UserGrowthFundDetailDao.h"

#include "game/data/player/UserDao.h"

TABLE(UserGrowthFundDetail, .group = TableGroup::User, .key = "id", .updates = "received", .changes = {Update})

bool UserGrowthFundDetail::isCanReceiveStatus() const {
	if (received) return false;
	const std::optional<User> user = DaoManager::userDao->currentUser();
	return user && user->level >= target;
}

std::optional<UserGrowthFundDetail> UserGrowthFundDetailDao::getById(std::int64_t id) const {
	return getCachObject<UserGrowthFundDetail>("select * from UserGrowthFundDetail where id=?", id);
}

std::vector<UserGrowthFundDetail> UserGrowthFundDetailDao::listAll() const {
	return queryCachObject<UserGrowthFundDetail>("select * from UserGrowthFundDetail order by received asc, id asc");
}

std::int32_t UserGrowthFundDetailDao::totalCash(bool received) const {
	return scalar("select coalesce(sum(fd.rewardCashCoin),0) from UserGrowthFundDetail ud, GrowthFundDetail fd "
				  "where ud.growthFundDetailId=fd.id and ud.received=?",
		received);
}
