#include "game/data/shop/CashShopItemDao.h"

#include "game/data/shop/BuyTimesCost.h"
#include "game/data/shop/PropDao.h"
#include "game/data/squad/FootballerCardDao.h"

TABLE(CashShopItem, .group = TableGroup::GameData, .key = "id", .indexes = {"linkId"})

std::string CashShopItem::getBuyTimesCostType() const {
	if (isFootballer()) return BuyTimesCost::BUY_TRAINER;
	const auto prop = isProp() ? DaoManager::propDao->getById(linkId) : std::nullopt;
	return prop ? BuyTimesCost::getBuyTimesCostTypeByPropType(prop->type).value_or("") : "";
}

std::string CashShopItem::getItemName() const {
	if (isProp()) {
		const auto prop = DaoManager::propDao->getById(linkId);
		return prop ? prop->localizedName() : "";
	}
	const auto card = isFootballer() ? DaoManager::footballerCardDao->getById(linkId) : std::nullopt;
	return card ? card->localizedName() : "";
}

std::vector<CashShopItem> CashShopItemDao::listItems() const {
	return queryCachObject<CashShopItem>("select * from CashShopItem order by id asc");
}

std::optional<CashShopItem> CashShopItemDao::getById(std::int64_t id) const {
	return getCachObject<CashShopItem>("select * from CashShopItem where id=?", id);
}

std::optional<CashShopItem> CashShopItemDao::getByLinkId(std::int64_t linkId) const {
	return getCachObject<CashShopItem>("select * from CashShopItem where linkId=?", linkId);
}
