#pragma once

#include "game/data/activity/ActivityDetails4VipDiscount.h"

#include <cstdint>
#include <optional>
#include <vector>

// The VIP packs that are cheaper while an activity runs; those that the player has bought come last.
std::vector<ActivityDetails4VipDiscount> vipDiscounts();

// The lower price of that level's pack, if it has one.
std::optional<std::int32_t> discountOf(
	const std::vector<ActivityDetails4VipDiscount>& discounts, std::int32_t vipLevel);
