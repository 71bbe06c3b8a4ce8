#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The offer of a purchase event.
struct EventDetail4Buy : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::int64_t linkId = 0;   // id of the item offered
	std::string type;          // reward kind of the item offered (the reward-detail kinds such as "PROP"
	std::int32_t amount = 0;   // quantity offered
	std::int32_t oldPrice = 0; // price before the discount, shown
	std::int32_t newPrice = 0; // price of the offer, shown
	FIELDS(EventDetail4Buy, id, eventId, linkId, type, amount, oldPrice, newPrice)
	ALL_SIGNED()
};
