#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/HonorShopItem.h"

#include <string>
#include <vector>

class HonorShopItemDao : public TableDao<HonorShopItem> {
public:
	// "PROP", "FOOTBALLER" or one of the fragment types.
	std::vector<HonorShopItem> listRecordsByType(const std::string& type) const;
	std::vector<HonorShopItem> listRecordsByType(const std::string& type1, const std::string& type2) const;
};
ACCESS(HonorShopItemDao, honorShopItemDao)
