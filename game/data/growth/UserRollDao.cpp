#include "game/data/growth/UserRollDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserRoll, .group = TableGroup::User, .key = "id", .keeps = "userFootballerId", .indexes = {"userFootballerId"})
ACCESS_OBJECT(UserRollDao, userRollDao)

std::optional<UserRoll> UserRollDao::getByUserFootballerId(std::int64_t userFootballerId) const {
	return getCachObject<UserRoll>("select * from UserRoll where userFootballerId=?", userFootballerId);
}
