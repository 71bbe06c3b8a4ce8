#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What an event offers for less than usual.
struct EventDetail4Buy : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::int64_t linkId = 0; // what the type, a RewardType, refers to
	std::string type;
	std::int32_t amount = 0;
	std::int32_t oldPrice = 0;
	std::int32_t newPrice = 0;
	FIELDS(EventDetail4Buy, id, eventId, linkId, type, amount, oldPrice, newPrice)
	ALL_SIGNED()
};
