#include "game/data/event/EventDetail4ExchangeDao.h"

#include "game/data/database/DaoManager.h"

TABLE(EventDetail4Exchange, .group = TableGroup::GameData, .indexes = {"eventId"})
ACCESS_OBJECT(EventDetail4ExchangeDao, eventDetail4ExchangeDao)

std::optional<EventDetail4Exchange> EventDetail4ExchangeDao::loadByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Exchange>("select * from EventDetail4Exchange where eventId=?", eventId);
}
