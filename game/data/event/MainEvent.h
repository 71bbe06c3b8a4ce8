#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// What announces an event of a kind.
struct MainEvent : CachObject {
	std::string type;
	std::string tip; // message key
	FIELDS(MainEvent, type, tip)
	ALL_SIGNED()

	std::string localizedTip() const { return localized(tip); }
};
