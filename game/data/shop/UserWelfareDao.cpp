#include "game/data/shop/UserWelfareDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserWelfare, .group = TableGroup::User, .key = "id", .updates = "received", .indexes = {"id"})
ACCESS_OBJECT(UserWelfareDao, userWelfareDao)

std::optional<UserWelfare> UserWelfareDao::getById(std::int64_t id) const {
	return getCachObject<UserWelfare>("select * from UserWelfare where id=?", id);
}

std::vector<UserWelfare> UserWelfareDao::listAll() const {
	return queryCachObject<UserWelfare>("select * from UserWelfare order by received asc, id asc");
}
