#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// Marks a news item that the player has opened.
struct UserNews : CachObject {
	std::int64_t newsId = 0;
	FIELDS(UserNews, newsId)
	UNSTORED(checkSum)
	UNSIGNED()

	UserNews() = default;
	explicit UserNews(std::int64_t newsId_) : newsId(newsId_) {}
};
