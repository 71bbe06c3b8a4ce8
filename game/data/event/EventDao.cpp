#include "game/data/event/EventDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Event, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(EventDao, eventDao)

std::optional<Event> EventDao::getEventById(std::int64_t id) const {
	return getCachObject<Event>("select * from Event where id=?", id);
}
