#include "game/data/shop/UserPropDao.h"

#include "game/data/shop/UserCashShopItemDao.h"

FIELDS_OF(UserProp, id, userId, propId, count, name, des, sellPrice, showInPropList, type, canUse, useLevel)

TABLE(UserProp, .group = TableGroup::User, .key = "id", .updates = "count", .indexes = {"propId"},
	.changes = {Add, Update})

std::int32_t UserProp::getTodayBuyedTimes() const {
	const auto bought = DaoManager::userCashShopItemDao->getByItemLinkIdAndType(propId, "PROP");
	return bought ? bought->todayAmount : 0;
}

std::vector<UserProp> UserPropDao::listUserPropForPropList() const {
	return queryCachObject<UserProp>(
		"select * from UserProp where showInPropList=1 and count > 0 order by case type when 'HUIFU_PVE' then 0 "
		"when 'HUIFU_PVP' then 1 when 'LIHE' then 2 when 'KUOZAN' then 3 when 'SWEEP_TICKET' then 4 "
		"when 'SKILL_BOOK' then 5 when 'AWAKE' then 6 else 10 end asc");
}

std::optional<UserProp> UserPropDao::getUserPropByType(const std::string& type) const {
	return getCachObject<UserProp>("select * from UserProp where type=?", type);
}

std::optional<UserProp> UserPropDao::getUserPropByPropId(std::int64_t propId) const {
	return getCachObject<UserProp>("select * from UserProp where propId=?", propId);
}

std::vector<UserProp> UserPropDao::listUserAuctionProp() const {
	return queryCachObject<UserProp>("select t.* from (select * from UserProp where count>0) t "
									 "left join Prop p on t.propId=p.id where p.type='GOLD' order by t.propId asc");
}

std::vector<UserProp> UserPropDao::listRedPointProps() const {
	return queryCachObject<UserProp>(
		"select * from UserProp where type='CONSORTIUM_EXCHANGE' and count > 0 order by propId asc");
}
