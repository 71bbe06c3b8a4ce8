#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A line of a conversation with a footballer.
struct EventDetail4Chat : CachObject {
	std::int64_t id = 0;
	std::string eventId;           // a number
	std::int64_t footballerId = 0; // the FootballerCard of the speaker
	std::string chat;              // message key
	FIELDS(EventDetail4Chat, id, eventId, footballerId, chat)
	ALL_SIGNED()

	std::string localizedChat() const { return localized(chat); }
};
