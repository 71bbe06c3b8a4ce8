#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One random event of the player.
struct UserEvent : CachObject {
	std::int64_t id = 0; // row id given by the server
	std::int64_t eventId = 0;
	std::string type;                // kind of event, as in its configuration
	std::string status;              // "CREATED", "FINISHED" (goal reached, reward waiting), "EXPIRED", "RECEIVED"
	std::int32_t targetCount = 0;    // goal
	std::int32_t currentCount = 0;   // progress
	engine::DateTime expireDateTime; // end of the event
	FIELDS(UserEvent, id, eventId, type, status, targetCount, currentCount, expireDateTime)
	ALL_SIGNED()
};
