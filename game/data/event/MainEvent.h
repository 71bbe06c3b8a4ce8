#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// The announcement for one kind of event.
struct MainEvent : CachObject {
	std::string type;
	std::string tip; // message key
	FIELDS(MainEvent, type, tip)
	ALL_SIGNED()

	std::string localizedTip() const { return localized(tip); }
};
