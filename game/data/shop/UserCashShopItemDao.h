#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/UserCashShopItem.h"

#include <cstdint>
#include <optional>
#include <string>

class UserCashShopItemDao : public TableDao<UserCashShopItem> {
public:
	std::optional<UserCashShopItem> getByCashShopItemId(std::int64_t cashShopItemId) const;
	// By what the article sells.
	std::optional<UserCashShopItem> getByItemLinkIdAndType(std::int64_t itemLinkId, const std::string& type) const;
};
ACCESS(UserCashShopItemDao, userCashShopItemDao)
