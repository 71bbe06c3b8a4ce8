#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A reward package. Its items are the RewardDetail rows that name it.
struct Reward : CachObject {
	std::int32_t id = 0;
	std::string name; // as shown
	FIELDS(Reward, id, name)
	ALL_SIGNED()
};
