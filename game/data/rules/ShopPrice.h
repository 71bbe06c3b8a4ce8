#pragma once

#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/shop/CashShopItem.h"

#include <cstdint>
#include <optional>

// What an article of the cash shop costs as the day's n-th purchase of it, counted from 1. None if its price ladder
// doesn't say.
inline std::optional<std::int64_t> priceInShop(const CashShopItem& item, std::int32_t purchase) {
	if (!item.priceChange) return item.defaultPrice;
	const auto step = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(item.getBuyTimesCostType(), purchase);
	return step ? std::optional<std::int64_t>(step->price) : std::nullopt;
}
