#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A kind of equipment.
struct Equipment : CachObject {
	std::int32_t id = 0;
	std::string name; // message key
	std::string qualityType;
	std::string equipType; // "UNIFORM", "SHOE" or "ACCESSORY"
	std::string maxLevel;  // a number
	std::string desc;      // message key
	FIELDS(Equipment, id, name, qualityType, equipType, maxLevel, desc)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
};
