#pragma once

#include "game/data/campaign/LegendChapterView.h"
#include "game/data/config/GameData.h"

#include <cstdint>

// One of a chapter's reward boxes. The stars won in the chapter fill it.
struct ChapterBox {
	static constexpr int COUNT = 3;

	std::int64_t rewardId = 0;
	std::int32_t stars = 0; // needed to fill it
	bool full = false;
	bool received = false;

	ChapterBox(const LegendChapterView& chapter, const GameData& data, int index) {
		const std::int64_t rewards[COUNT] = {chapter.reward1, chapter.reward2, chapter.reward3};
		const std::int32_t scores[COUNT] = {
			data.chapterReward1Score, data.chapterReward2Score, data.chapterReward3Score};
		const bool taken[COUNT] = {chapter.reward1Received, chapter.reward2Received, chapter.reward3Received};
		rewardId = rewards[index];
		stars = scores[index];
		full = !chapter.locked && chapter.score >= stars;
		received = taken[index];
	}

	bool canReceive() const { return full && !received; }
};
