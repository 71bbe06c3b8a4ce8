#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/EventDetail4Chat.h"

#include <string>
#include <vector>

class EventDetail4ChatDao : public TableDao<EventDetail4Chat> {
public:
	std::vector<EventDetail4Chat> listByEventId(const std::string& eventId) const;
};
