#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The trade of an exchange event: give the source, receive the target.
struct EventDetail4Exchange : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::int64_t sourceId = 0;     // id of the item given
	std::string sourceType;        // reward kind of the item given
	std::int32_t sourceAmount = 0; // quantity given
	std::int64_t targetId = 0;     // id of the item received
	std::string targetType;        // reward kind of the item received
	std::int32_t targetAmount = 0; // quantity received
	FIELDS(EventDetail4Exchange, id, eventId, sourceId, sourceType, sourceAmount, targetId, targetType, targetAmount)
	ALL_SIGNED()
};
