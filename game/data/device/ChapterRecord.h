#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The campaign chapter that a player has reached on this device.
struct ChapterRecord : CachObject {
	std::int64_t userId = 0;
	std::int32_t currentChapterIndex = 0; // index of the chapter reached
	bool showAnimation = false;           // whether the chapter's opening animation is still to be shown
	FIELDS(ChapterRecord, userId, currentChapterIndex, showAnimation)
	SIGNED(userId, currentChapterIndex, showAnimation)
};
