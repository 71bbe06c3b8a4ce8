#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/HonorShopItem.h"

#include <string>
#include <vector>

class HonorShopItemDao : public TableDao<HonorShopItem> {
public:
	// The prop tab passes "PROP", the footballer tab "FOOTBALLER".
	std::vector<HonorShopItem> listRecordsByType(const std::string& type) const;
	// The spall tab passes the two spall types.
	std::vector<HonorShopItem> listRecordsByType(const std::string& type1, const std::string& type2) const;
};
