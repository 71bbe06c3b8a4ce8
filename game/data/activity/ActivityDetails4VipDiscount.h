#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The discounted pack of one VIP level within a VIP-discount activity.
struct ActivityDetails4VipDiscount : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int32_t vipLevel = 0;      // the VIP level whose pack is discounted
	std::int32_t discountPrice = 0; // the discounted price
	FIELDS(ActivityDetails4VipDiscount, id, activityId, vipLevel, discountPrice)
	ALL_SIGNED()
};
