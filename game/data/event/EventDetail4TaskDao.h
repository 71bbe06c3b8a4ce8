#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/EventDetail4Task.h"

#include <cstdint>
#include <optional>

class EventDetail4TaskDao : public TableDao<EventDetail4Task> {
public:
	std::optional<EventDetail4Task> loadByEventId(std::int64_t eventId) const;
};
ACCESS(EventDetail4TaskDao, eventDetail4TaskDao)
