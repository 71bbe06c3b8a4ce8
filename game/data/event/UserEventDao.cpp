#include "game/data/event/UserEventDao.h"

#include "game/data/time/GameTime.h"

TABLE(UserEvent, .group = TableGroup::User, .key = "id", .changes = {Add, Update, Remove})

std::vector<UserEvent> UserEventDao::listAll() const {
	return queryCachObject<UserEvent>("select * from UserEvent where status in (?,?) and expireDateTime>? "
									  "order by case status when 'FINISHED' then 0 else 1 end asc, id desc",
		UserEvent::STATUS_CREATE, UserEvent::STATUS_FINISHED, GameTime::instance().currentTime());
}

bool UserEventDao::checkHasEventRedPoint() const {
	return scalar("select count(*) from UserEvent where status=? and expireDateTime>?", UserEvent::STATUS_FINISHED,
			   GameTime::instance().currentTime()) > 0;
}
