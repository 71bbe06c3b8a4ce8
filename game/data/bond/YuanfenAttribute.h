#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What a bond does in a match: its trigger and its effect.
struct YuanfenAttribute : CachObject {
	std::int64_t id = 0;
	std::int32_t type = 0;      // 2: triggered during the match
	std::int64_t condition = 0; // kind of trigger
	double conditionValue = 0;
	double conditionPercent = 0;   // chance that it triggers
	std::int64_t effect = 0;       // kind of effect
	double effectValue = 0;        // a fraction for rates
	double effectTime = 0;         // seconds
	double effectValueMax = 0;     // limit when several add up
	std::int32_t effectDiejia = 0; // 2: several add up
	std::string desc;              // message key
	FIELDS(YuanfenAttribute, id, type, condition, conditionValue, conditionPercent, effect, effectValue, effectTime,
		effectValueMax, effectDiejia, desc)
	ALL_SIGNED()

	std::string localizedDesc() const { return localized(desc); }
};
