#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A chapter of the campaign: a place on its map, with tollgates and three reward boxes.
struct LegendChapter : CachObject {
	static constexpr const char* TYPE_PVE_NORMAL = "PVE_NORMAL";

	std::int64_t id = 0;
	std::string name; // message keys
	std::string desc;
	std::int32_t chapterIndex = 0; // from 1
	std::string type;              // kind of its tollgates
	std::int32_t x = 0;            // its place on the map
	std::int32_t y = 0;
	std::string image;        // of its icon
	std::int64_t reward1 = 0; // the Reward of each box
	std::int64_t reward2 = 0;
	std::int64_t reward3 = 0;
	FIELDS_APART(LegendChapter)
	SIGNED(id, name, desc, chapterIndex, x, y, image, reward1, reward2, reward3, type)

	bool isChapterOne() const { return chapterIndex == 1; }
	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
};
