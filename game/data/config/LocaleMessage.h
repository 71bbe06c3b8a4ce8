#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// A text in the player's language, and the key under which the other tables refer to it.
struct LocaleMessage : CachObject {
	std::string key;
	std::string message;
	FIELDS(LocaleMessage, key, message)
	UNSIGNED()
};
