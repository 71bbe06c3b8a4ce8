#include "game/data/shop/UserCashShopItemDao.h"

TABLE(UserCashShopItem, .group = TableGroup::User, .key = "id", .updates = "todayAmount, totalAmount",
	.indexes = {"cashShopItemId"}, .changes = {Add, Update})

std::optional<UserCashShopItem> UserCashShopItemDao::getByCashShopItemId(std::int64_t cashShopItemId) const {
	return getCachObject<UserCashShopItem>(
		"select * from UserCashShopItem where cashShopItemId=? limit 1", cashShopItemId);
}

std::optional<UserCashShopItem> UserCashShopItemDao::getByItemLinkIdAndType(
	std::int64_t itemLinkId, const std::string& type) const {
	return getCachObject<UserCashShopItem>("select * from UserCashShopItem where cashShopItemId="
										   "(select id from CashShopItem where linkId=? and type=? limit 1) limit 1",
		itemLinkId, type);
}
