#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a bond does in a match: what sets it off, and its effect.
struct YuanfenAttribute : CachObject {
	std::int64_t id = 0;
	std::int32_t type = 0;      // 2: watches for its moment during the match
	std::int64_t condition = 0; // kind of what sets it off
	double conditionValue = 0;
	double conditionPercent = 0;   // its chance
	std::int64_t effect = 0;       // kind of effect
	double effectValue = 0;        // for rates a fraction
	double effectTime = 0;         // seconds
	double effectValueMax = 0;     // where adding up ends
	std::int32_t effectDiejia = 0; // 2: several add up
	std::string desc;              // message key
	FIELDS(YuanfenAttribute, id, type, condition, conditionValue, conditionPercent, effect, effectValue, effectTime,
		effectValueMax, effectDiejia, desc)
	ALL_SIGNED()

	std::string localizedDesc() const { return localized(desc); }
};
