#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/EventDetail4Buff.h"

#include <cstdint>
#include <optional>

class EventDetail4BuffDao : public TableDao<EventDetail4Buff> {
public:
	std::optional<EventDetail4Buff> getByEventId(std::int64_t eventId) const;
};
ACCESS(EventDetail4BuffDao, eventDetail4BuffDao)
