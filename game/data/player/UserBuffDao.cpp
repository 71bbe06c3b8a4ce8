#include "game/data/player/UserBuffDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserBuff, .group = TableGroup::User, .key = "id", .indexes = {"id", "type, linkId"})
ACCESS_OBJECT(UserBuffDao, userBuffDao)

std::optional<UserBuff> UserBuffDao::getByTypeAndLinkId(const std::string& type, std::int64_t linkId) const {
	return getCachObject<UserBuff>("select * from UserBuff where type=? and linkId=? order by id asc", type, linkId);
}
