#include "game/data/shop/UserWelfareDao.h"

#include "game/data/shop/GrowthFundDao.h"
#include "game/data/shop/WelfareConfigDao.h"

TABLE(UserWelfare, .group = TableGroup::User, .key = "id", .updates = "received", .changes = {Update})

bool UserWelfare::isCanReceiveStatus() const {
	if (received) return false;
	const auto fund = DaoManager::growthFundDao->current();
	const auto config = DaoManager::welfareConfigDao->getById(welfareId);
	return fund && config && fund->totalCount >= config->buyCount;
}

std::optional<UserWelfare> UserWelfareDao::getById(std::int64_t id) const {
	return getCachObject<UserWelfare>("select * from UserWelfare where id=?", id);
}

std::vector<UserWelfare> UserWelfareDao::listAll() const {
	return queryCachObject<UserWelfare>("select * from UserWelfare order by received asc, id asc");
}
