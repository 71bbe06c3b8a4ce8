#include "game/data/event/EventDetail4TaskDao.h"

TABLE(EventDetail4Task, .group = TableGroup::GameData, .indexes = {"eventId"})

std::optional<EventDetail4Task> EventDetail4TaskDao::loadByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Task>("select * from EventDetail4Task where eventId=?", eventId);
}
