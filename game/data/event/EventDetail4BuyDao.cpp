#include "game/data/event/EventDetail4BuyDao.h"

TABLE(EventDetail4Buy, .group = TableGroup::GameData, .indexes = {"eventId"})

std::optional<EventDetail4Buy> EventDetail4BuyDao::loadByEventId(std::int64_t eventId) const {
	return getCachObject<EventDetail4Buy>("select * from EventDetail4Buy where eventId=?", eventId);
}
