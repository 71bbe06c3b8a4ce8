#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/EventDetail4Buy.h"

#include <cstdint>
#include <optional>

class EventDetail4BuyDao : public TableDao<EventDetail4Buy> {
public:
	std::optional<EventDetail4Buy> loadByEventId(std::int64_t eventId) const;
};
ACCESS(EventDetail4BuyDao, eventDetail4BuyDao)
