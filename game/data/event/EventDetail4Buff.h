#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A bonus that an event gives.
struct EventDetail4Buff : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::string type;  // of the UserBuff
	std::string title; // message keys
	std::string tip;
	std::int32_t effectMin = 0; // the range it is drawn from
	std::int32_t effectMax = 0;
	FIELDS(EventDetail4Buff, id, eventId, type, title, tip, effectMin, effectMax)
	SIGNED(id, eventId, tip, type, effectMin, effectMax)

	std::string localizedTitle() const { return localized(title); }
	std::string localizedTip() const { return localized(tip); }
};
