#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/Event.h"

#include <cstdint>
#include <optional>

class EventDao : public TableDao<Event> {
public:
	std::optional<Event> getEventById(std::int64_t id) const;
};
ACCESS(EventDao, eventDao)
