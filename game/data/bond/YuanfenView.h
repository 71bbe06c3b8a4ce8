#pragma once

#include "game/data/bond/YuanfenAttribute.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

// A bond at work for one side of a match.
struct YuanfenView : YuanfenAttribute {
	std::vector<std::int64_t> footballerIds; // the cards that belong to it
	std::int32_t quality = 0;                // of its stone, like the name
	std::string stoneName;
	std::int32_t index = 0; // the slot of its stone
	FIELDS_OVER(YuanfenAttribute, YuanfenView, footballerIds, quality, stoneName, index)

	std::int64_t stoneId = 0; // its YuanfenStone, only known during a match

	bool isDynamic() const { return type == 2; }
	bool isDiejia() const { return effectDiejia == 2; }
	std::int64_t getConditionId() const { return condition; }
	std::int64_t getEffectId() const { return effect; }
	float getConditionValue() const { return static_cast<float>(conditionValue); }
	float getConditionGailv() const { return static_cast<float>(conditionPercent); }
	float getEffectValue() const { return static_cast<float>(effectValue); }
	float getEffectTime() const { return static_cast<float>(effectTime); }
	float getEffectValueMax() const { return static_cast<float>(effectValueMax); }
	bool isYuanfenQiuyuan(std::int64_t footballerId) const {
		return std::ranges::find(footballerIds, footballerId) != footballerIds.end();
	}
	YuanfenView copy(std::int32_t slot) const;
};
