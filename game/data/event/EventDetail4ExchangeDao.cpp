#include "game/data/event/EventDetail4ExchangeDao.h"

TABLE(EventDetail4Exchange, .group = TableGroup::GameData, .indexes = {"eventId"})

std::optional<EventDetail4Exchange> EventDetail4ExchangeDao::loadByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Exchange>("select * from EventDetail4Exchange where eventId=?", eventId);
}
