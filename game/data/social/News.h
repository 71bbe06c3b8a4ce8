#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A piece of news from the game's makers.
struct News : CachObject {
	std::int64_t id = 0;
	std::int64_t imageId = 0; // of its picture
	std::string title;
	std::string content;   // HTML
	std::string newsIndex; // sorts them, as a text
	FIELDS(News, id, imageId, title, content, newsIndex)
	UNSIGNED()
};
