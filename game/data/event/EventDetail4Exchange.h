#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What an event takes, and what it gives for it.
struct EventDetail4Exchange : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::int64_t sourceId = 0;
	std::string sourceType; // a RewardType
	std::int32_t sourceAmount = 0;
	std::int64_t targetId = 0;
	std::string targetType;
	std::int32_t targetAmount = 0;
	FIELDS(EventDetail4Exchange, id, eventId, sourceId, sourceType, sourceAmount, targetId, targetType, targetAmount)
	ALL_SIGNED()
};
