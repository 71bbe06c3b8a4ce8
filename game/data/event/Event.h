#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One event.
struct Event : CachObject {
	std::int64_t id = 0;
	std::string name;          // message key of the event's name
	std::string type;          // event kind
	std::int64_t rewardId = 0; // the reward (Reward table) of the event
	std::int32_t target = 0;   // target count
	FIELDS(Event, id, name, type, rewardId, target)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
