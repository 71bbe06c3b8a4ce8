#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One bond effect: a condition that triggers it in the match and the effect it then has.
struct YuanfenAttribute : CachObject {
	std::int64_t id = 0;        // attribute identifier
	std::int32_t type = 0;      // 2
	std::int64_t condition = 0; // condition kind
	double conditionValue = 0;
	double conditionPercent = 0; // chance of the condition
	std::int64_t effect = 0;     // effect kind
	double effectValue = 0;      // amount of the effect, for rates a fraction (0.05 is 5 %)
	double effectTime = 0;       // seconds the effect lasts, for timed effects
	double effectValueMax = 0;
	std::int32_t effectDiejia = 0; // 2
	std::string desc;              // message key of the description shown on the stone screens
	FIELDS(YuanfenAttribute, id, type, condition, conditionValue, conditionPercent, effect, effectValue, effectTime,
		effectValueMax, effectDiejia, desc)
	ALL_SIGNED()

	std::string localizedDesc() const { return localized(desc); }
};
