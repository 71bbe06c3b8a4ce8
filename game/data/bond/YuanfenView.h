#pragma once

#include "game/data/bond/YuanfenAttribute.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

// One bond effect of one stone as a side uses it in a match.
struct YuanfenView : YuanfenAttribute {
	std::vector<std::int64_t> footballerIds; // card ids of the bond's members (listByStoneId of the stone)
	std::int32_t quality = 0;                // quality of the stone (1 orange, 2 purple, 3 red)
	std::string stoneName;                   // localized name of the stone
	std::int32_t index = 0;                  // the slot of the user's stone
	FIELDS_OVER(YuanfenAttribute, YuanfenView, footballerIds, quality, stoneName, index)

	bool isYuanfenQiuyuan(std::int64_t footballerId) const {
		return std::ranges::find(footballerIds, footballerId) != footballerIds.end();
	}
};
