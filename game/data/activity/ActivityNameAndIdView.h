#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// Id (64-bit integer: an activity), name (text: its tab title).
struct ActivityNameAndIdView {
	std::int64_t id = 0; // an activity
	std::string name;    // its tab title
	FIELDS(ActivityNameAndIdView, id, name)
};
