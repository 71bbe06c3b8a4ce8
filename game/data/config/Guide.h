#pragma once

#include "engine/core/Text.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An entry of the guide.
struct Guide : CachObject {
	std::int64_t id = 0;
	std::int64_t tabId = 0; // its GuideTab
	std::string name;       // message keys
	std::string des;
	std::string viewName; // the screen it is about
	FIELDS(Guide, id, tabId, name, des, viewName)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDes() const { return localized(des); }
	bool isCanForwardGuide() const { return !engine::trim(viewName).empty(); }
};
