#include "game/data/rules/VipPack.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/ActivityDetails4VipDiscountDao.h"

#include <algorithm>

std::vector<ActivityDetails4VipDiscount> vipDiscounts() {
	const auto activity = DaoManager::activityDao->findByType(Activity::VIP_DISCOUNT);
	return activity ? DaoManager::activityDetails4VipDiscountDao->listByActivityId(activity->id)
					: std::vector<ActivityDetails4VipDiscount>();
}

std::optional<std::int32_t> discountOf(
	const std::vector<ActivityDetails4VipDiscount>& discounts, std::int32_t vipLevel) {
	const auto found = std::ranges::find(discounts, vipLevel, &ActivityDetails4VipDiscount::vipLevel);
	return found == discounts.end() ? std::nullopt : std::optional(found->discountPrice);
}
