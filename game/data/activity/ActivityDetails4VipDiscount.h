#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A VIP package that an activity sells for less.
struct ActivityDetails4VipDiscount : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int32_t vipLevel = 0;
	std::int32_t discountPrice = 0;
	FIELDS(ActivityDetails4VipDiscount, id, activityId, vipLevel, discountPrice)
	ALL_SIGNED()
};
