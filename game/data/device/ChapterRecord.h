#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The campaign chapter that a player has reached on this device.
struct ChapterRecord : CachObject {
	std::int64_t userId = 0;
	std::int32_t currentChapterIndex = 0;
	bool showAnimation = false; // the unlocking of this chapter was shown
	FIELDS(ChapterRecord, userId, currentChapterIndex, showAnimation)
	ALL_SIGNED()

	ChapterRecord() = default;
	// The first chapter is open from the start, so there is nothing to show.
	ChapterRecord(std::int64_t userId_, std::int32_t chapterIndex)
		: userId(userId_), currentChapterIndex(chapterIndex), showAnimation(chapterIndex == 1) {}
};
