#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// One event kind: the tip shown when an event of that kind is triggered.
struct MainEvent : CachObject {
	std::string type; // event kind (one of the values above)
	std::string tip;  // message key of the trigger tip
	FIELDS(MainEvent, type, tip)
	ALL_SIGNED()

	std::string localizedTip() const { return localized(tip); }
};
