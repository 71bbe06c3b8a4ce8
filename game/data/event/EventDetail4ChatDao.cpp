#include "game/data/event/EventDetail4ChatDao.h"

TABLE(EventDetail4Chat, .group = TableGroup::GameData, .indexes = {"eventId"})

std::vector<EventDetail4Chat> EventDetail4ChatDao::listByEventId(std::int64_t eventId) const {
	return queryCachObject<EventDetail4Chat>("select * from EventDetail4Chat where eventId=? order by id asc", eventId);
}
