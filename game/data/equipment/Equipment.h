#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One kind of equipment piece.
struct Equipment : CachObject {
	std::int32_t id = 0;     // piece identifier
	std::string name;        // message key of the name
	std::string qualityType; // quality, in the words of the card qualities
	std::string equipType;   // "UNIFORM", "SHOE" or "ACCESSORY"
	std::string maxLevel;    // highest strengthening level, as text
	std::string desc;        // message key of the description
	FIELDS(Equipment, id, name, qualityType, equipType, maxLevel, desc)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
};
