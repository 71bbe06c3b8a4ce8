#include "game/data/growth/UserRollDao.h"

TABLE(UserRoll, .group = TableGroup::User, .key = "id", .keeps = "userFootballerId", .indexes = {"userFootballerId"},
	.changes = {Add, Update, Remove})

std::optional<UserRoll> UserRollDao::getByUserFootballerId(std::int64_t userFootballerId) const {
	return getCachObject<UserRoll>("select * from UserRoll where userFootballerId=?", userFootballerId);
}
