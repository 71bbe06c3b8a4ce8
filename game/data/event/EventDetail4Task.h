#pragma once

#include "engine/core/Text.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A task that an event sets.
struct EventDetail4Task : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::string description; // message key
	std::int32_t type = 0;
	std::string viewName; // the screen where it can be done
	FIELDS(EventDetail4Task, id, eventId, description, type, viewName)
	ALL_SIGNED()

	std::string localizedDesc() const { return localized(description); }
	bool canForward() const { return !engine::trim(viewName).empty(); }
};
