#include "game/data/shop/HonorShopItemDao.h"

TABLE(HonorShopItem, .group = TableGroup::GameData, .key = "id", .indexes = {"type"})

std::vector<HonorShopItem> HonorShopItemDao::listRecordsByType(const std::string& type) const {
	return queryCachObject<HonorShopItem>("select * from HonorShopItem where type=? order by id asc", type);
}

std::vector<HonorShopItem> HonorShopItemDao::listRecordsByType(
	const std::string& type1, const std::string& type2) const {
	return queryCachObject<HonorShopItem>(
		"select * from HonorShopItem where type=? or type=? order by id asc", type1, type2);
}
