#include "game/data/event/EventDetail4BuffDao.h"

#include "game/data/database/DaoManager.h"

TABLE(EventDetail4Buff, .group = TableGroup::GameData, .indexes = {"eventId"})
ACCESS_OBJECT(EventDetail4BuffDao, eventDetail4BuffDao)

std::optional<EventDetail4Buff> EventDetail4BuffDao::getByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Buff>("select * from EventDetail4Buff where eventId=?", eventId);
}
