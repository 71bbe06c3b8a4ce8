#include "game/data/event/EventDetail4BuffDao.h"

TABLE(EventDetail4Buff, .group = TableGroup::GameData, .indexes = {"eventId"})

std::optional<EventDetail4Buff> EventDetail4BuffDao::getByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Buff>("select * from EventDetail4Buff where eventId=?", eventId);
}
