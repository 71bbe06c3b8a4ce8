#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/EventDetail4Chat.h"

#include <cstdint>
#include <vector>

class EventDetail4ChatDao : public TableDao<EventDetail4Chat> {
public:
	// In the order in which they are said.
	std::vector<EventDetail4Chat> listByEventId(std::int64_t eventId) const;
};
ACCESS(EventDetail4ChatDao, eventDetail4ChatDao)
