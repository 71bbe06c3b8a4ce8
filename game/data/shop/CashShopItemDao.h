#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/CashShopItem.h"

#include <cstdint>
#include <optional>
#include <vector>

class CashShopItemDao : public TableDao<CashShopItem> {
public:
	std::vector<CashShopItem> listItems() const;
	std::optional<CashShopItem> getById(std::int64_t id) const;
	// The item that sells the prop.
	std::optional<CashShopItem> getByLinkId(std::int64_t linkId) const;
};
ACCESS(CashShopItemDao, cashShopItemDao)
