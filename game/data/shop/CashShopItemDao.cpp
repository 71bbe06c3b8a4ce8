#include "game/data/shop/CashShopItemDao.h"

#include "game/data/database/DaoManager.h"

TABLE(CashShopItem, .group = TableGroup::GameData, .indexes = {"id", "linkId"})
ACCESS_OBJECT(CashShopItemDao, cashShopItemDao)

std::vector<CashShopItem> CashShopItemDao::listItems() const {
	return queryCachObject<CashShopItem>("select * from CashShopItem order by id asc");
}

std::optional<CashShopItem> CashShopItemDao::getById(std::int64_t id) const {
	return getCachObject<CashShopItem>("select * from CashShopItem where id=?", id);
}

std::optional<CashShopItem> CashShopItemDao::getByLinkId(std::int64_t linkId) const {
	return getCachObject<CashShopItem>("select * from CashShopItem where linkId=?", linkId);
}
