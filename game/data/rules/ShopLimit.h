#pragma once

#include "game/data/player/VipConfig.h"
#include "game/data/shop/CashShopItem.h"
#include "game/data/shop/Prop.h"
#include "game/data/shop/UserCashShopItem.h"

#include <algorithm>
#include <cstdint>
#include <optional>

constexpr std::int64_t mostAtOnce = 999; // of anything, in one purchase

// How many of an article a VIP level may buy in a day; DEFAULT_PROP_TYPE_COUNT if it doesn't say. `prop` is the one
// that the article sells, if any.
inline std::int32_t shopCountOfVip(const CashShopItem& item, const std::optional<Prop>& prop, const VipConfig& vip) {
	if (item.isFootballer()) return vip.buyTrainerTimes;
	if (!prop || (prop->isSweepTicket() && !vip.canBuySweep)) return 0;
	return vip.getPropBuyCountByType(prop->type);
}

// How many more of it the player may buy now; none if there is no limit.
inline std::optional<std::int32_t> leftInShop(
	const CashShopItem& item, const std::optional<Prop>& prop, const VipConfig& vip, const UserCashShopItem& bought) {
	if (item.isVipLimitType()) {
		const std::int32_t count = shopCountOfVip(item, prop, vip);
		if (count != VipConfig::DEFAULT_PROP_TYPE_COUNT) return std::max(count - bought.todayAmount, 0);
	}
	if (item.limitBuyCount <= 0) return std::nullopt;
	return std::max(item.limitBuyCount - (item.isTotalLimitType() ? bought.totalAmount : bought.todayAmount), 0);
}
