#include "game/data/event/EventDao.h"

TABLE(Event, .group = TableGroup::GameData, .key = "id")

std::optional<Event> EventDao::getEventById(std::int64_t id) const {
	return getCachObject<Event>("select * from Event where id=?", id);
}
