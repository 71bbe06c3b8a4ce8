#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The buff granted by a buff event.
struct EventDetail4Buff : CachObject {
	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::string type;           // buff kind
	std::string title;          // message key of the buff's title
	std::string tip;            // message key of the buff's explanation
	std::int32_t effectMin = 0; // lower bound of the effect
	std::int32_t effectMax = 0; // upper bound of the effect
	FIELDS(EventDetail4Buff, id, eventId, type, title, tip, effectMin, effectMax)
	SIGNED(id, eventId, tip, type, effectMin, effectMax)

	std::string localizedTitle() const { return localized(title); }
	std::string localizedTip() const { return localized(tip); }
};
