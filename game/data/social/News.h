#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One news article.
struct News : CachObject {
	std::int64_t id = 0;
	std::int64_t imageId = 0; // number of the article's title image
	std::string title;        // title, shown as stored
	std::string content;      // the article as an HTML document
	std::string newsIndex;    // ordering value of the article
	FIELDS(News, id, imageId, title, content, newsIndex)
	UNSIGNED()
};
