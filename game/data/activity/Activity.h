#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One activity with the period in which it runs.
struct Activity : CachObject {
	std::int64_t id = 0;
	std::string name;
	std::string typeName;           // kind of activity, one of the named values below
	engine::DateTime startDateTime; // first moment of the running period (inclusive)
	engine::DateTime endDateTime;   // last moment of the running period (inclusive)
	FIELDS(Activity, id, name, typeName, startDateTime, endDateTime)
	ALL_SIGNED()
};
