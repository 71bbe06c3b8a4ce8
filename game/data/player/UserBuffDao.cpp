#include "game/data/player/UserBuffDao.h"

#include "game/data/time/GameTime.h"

TABLE(UserBuff, .group = TableGroup::User, .key = "id", .changes = {Add, Update, Remove})

namespace {

const std::string ACTIVE = "(beginDateTime is null or beginDateTime<?) and (endDateTime is null or endDateTime>?) "
						   "and (useCount<buffCount or useCount=-1 or buffCount=-1)";

} // namespace

std::optional<UserBuff> UserBuffDao::getByTypeAndLinkId(const std::string& type, std::int64_t linkId) const {
	return getCachObject<UserBuff>("select * from UserBuff where type=? and linkId=? order by id asc", type, linkId);
}

std::vector<UserBuff> UserBuffDao::listActiveBuff() const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return queryCachObject<UserBuff>("select * from UserBuff where " + ACTIVE + " order by id asc", now, now);
}

std::vector<UserBuff> UserBuffDao::listActiveEventBuff() const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return queryCachObjectWithoutValidate<UserBuff>(
		"select type from UserBuff where source=? and " + ACTIVE + " group by type", UserBuff::SOURCE_EVENT, now, now);
}
