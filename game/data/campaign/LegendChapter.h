#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One chapter of the legend map.
struct LegendChapter : CachObject {
	std::int64_t id = 0;           // chapter identifier
	std::string name;              // message key of the chapter name (localizedName)
	std::string desc;              // message key of the chapter description (localizedDesc)
	std::int32_t chapterIndex = 0; // order of the chapter on its map, from 1
	std::string type;              // tollgate kind of the map's chapters
	std::int32_t x = 0;            // horizontal position of the chapter icon on the map (local coordinates)
	std::int32_t y = 0;            // vertical position of the chapter icon on the map
	std::string image;             // sprite name of the chapter icon (used for all states of the icon button)
	std::int64_t reward1 = 0;      // first chapter reward box
	std::int64_t reward2 = 0;      // second chapter reward box
	std::int64_t reward3 = 0;      // third chapter reward box
	FIELDS(LegendChapter, id, name, desc, chapterIndex, type, x, y, image, reward1, reward2, reward3)
	SIGNED(id, name, desc, chapterIndex, x, y, image, reward1, reward2, reward3, type)

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
};
