#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The task of a task event.
struct EventDetail4Task : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::string description; // message key of the task text
	std::int32_t type = 0;   // task kind
	std::string viewName;    // name of the screen to which the task's forward button leads
	FIELDS(EventDetail4Task, id, eventId, description, type, viewName)
	ALL_SIGNED()

	std::string localizedDesc() const { return localized(description); }
};
