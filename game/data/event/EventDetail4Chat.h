#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One line of an event conversation.
struct EventDetail4Chat : CachObject {
	std::int64_t id = 0;
	std::string eventId;
	std::int64_t footballerId = 0; // the FootballerCard row of the speaker
	std::string chat;              // message key of the line
	FIELDS(EventDetail4Chat, id, eventId, footballerId, chat)
	ALL_SIGNED()

	std::string localizedChat() const { return localized(chat); }
};
