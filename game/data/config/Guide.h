#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One entry of a guide tab.
struct Guide : CachObject {
	std::int64_t id = 0;
	std::int64_t tabId = 0; // the GuideTab row
	std::string name;       // message key of the entry's title
	std::string des;        // message key of the entry's text
	std::string viewName;   // name of the screen to which the entry's button leads
	FIELDS(Guide, id, tabId, name, des, viewName)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDes() const { return localized(des); }
};
