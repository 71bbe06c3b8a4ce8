#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// An activity and the title of its tab.
struct ActivityNameAndIdView {
	std::int64_t id = 0;
	std::string name;
	FIELDS(ActivityNameAndIdView, id, name)

	ActivityNameAndIdView() = default;
	ActivityNameAndIdView(std::int64_t id_, const std::string& name_) : id(id_), name(name_) {}
};
