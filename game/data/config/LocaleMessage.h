#pragma once

#include "game/data/database/CachObject.h"

#include <string>

// One localized text: the key under which configuration records and screens refer to it, and the text shown.
struct LocaleMessage : CachObject {
	std::string key;     // message key
	std::string message; // the text in the client's language
	FIELDS(LocaleMessage, key, message)
	UNSIGNED()
};
