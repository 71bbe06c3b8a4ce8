#include "game/data/event/EventDetail4TaskDao.h"

#include "game/data/database/DaoManager.h"

TABLE(EventDetail4Task, .group = TableGroup::GameData, .indexes = {"eventId"})
ACCESS_OBJECT(EventDetail4TaskDao, eventDetail4TaskDao)

std::optional<EventDetail4Task> EventDetail4TaskDao::loadByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Task>("select * from EventDetail4Task where eventId=?", eventId);
}
