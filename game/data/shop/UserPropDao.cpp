#include "game/data/shop/UserPropDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserProp, .group = TableGroup::User, .key = "id", .updates = "count", .indexes = {"id", "type", "propId"})
ACCESS_OBJECT(UserPropDao, userPropDao)

std::optional<UserProp> UserPropDao::getUserPropByType(const std::string& type) const {
	return getCachObject<UserProp>("select * from UserProp where type=?", type);
}

std::optional<UserProp> UserPropDao::getUserPropByPropId(std::int64_t propId) const {
	return getCachObject<UserProp>("select * from UserProp where propId=?", propId);
}

std::vector<UserProp> UserPropDao::listUserAuctionProp() const {
	return queryCachObject<UserProp>("select t.* from (select * from UserProp where count>0) t left join Prop p on "
									 "t.propId=p.id where p.type=? order by t.propId asc",
		"GOLD");
}

std::vector<UserProp> UserPropDao::listRedPointProps() const {
	return queryCachObject<UserProp>(
		"select * from UserProp where type=? and count > 0 order by propId asc", "CONSORTIUM_EXCHANGE");
}
