#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/EventDetail4Exchange.h"

#include <cstdint>
#include <optional>

class EventDetail4ExchangeDao : public TableDao<EventDetail4Exchange> {
public:
	std::optional<EventDetail4Exchange> loadByEventId(std::int64_t eventId) const;
};
ACCESS(EventDetail4ExchangeDao, eventDetail4ExchangeDao)
