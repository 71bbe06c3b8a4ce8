#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The news items that the player has opened.
struct UserNews : CachObject {
	std::int64_t newsId = 0;
	FIELDS(UserNews, newsId)
	UNSTORED(checkSum)
	UNSIGNED()
};
