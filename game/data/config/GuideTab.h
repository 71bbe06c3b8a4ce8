#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A chapter of the guide.
struct GuideTab : CachObject {
	std::int64_t id = 0;
	std::string tabName; // message key
	FIELDS(GuideTab, id, tabName)
	ALL_SIGNED()

	std::string localizedTabName() const { return localized(tabName); }
};
