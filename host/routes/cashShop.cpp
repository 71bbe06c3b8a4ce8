// The cash shop.

#include "game/data/reward/RewardType.h"
#include "game/data/rules/ShopLimit.h"
#include "game/data/shop/CashShopItemDao.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserCashShopItemDao.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"

namespace {

void pay(Player& player, const CashShopItem& item, const UserCashShopItem& bought, std::int64_t count) {
	const std::int64_t price = item.priceChange ? player.priceOf(item.getBuyTimesCostType(), bought.todayAmount, count)
												: item.defaultPrice * count;
	item.isGoldCostType() ? player.payCoins(price) : player.payCash(price);
}

void hand(Player& player, const CashShopItem& item, const std::optional<Prop>& prop, std::int32_t count) {
	if (prop && prop->isKuoZan()) {
		player.user.extraPackageSizeBuyTimes += count;
		demand(player.user.extraPackageSizeBuyTimes <= player.gameData().maxExtraPackageSizeBuyTimes,
			"Your dressing room can't grow any further.");
	}
	if (item.isFootballer()) demandRoom(player, count);
	RewardDetail goods;
	goods.type = item.isFootballer() ? RewardType::FOOTBALLER : RewardType::PROP;
	goods.linkId = item.linkId;
	goods.amount = count;
	grant(player, std::vector{goods});
}

void demandStock(const CashShopItem& item, std::int64_t left, std::int64_t count) {
	if (count <= left) return;
	throw Refusal("You can buy " + (left > 0 ? std::to_string(left) + " more" : "no more") +
		(item.isTotalLimitType() ? "." : " today."));
}

VhDataChangeResponse buyCashShopItem(Player& player, const Form& form) {
	const auto item = DaoManager::cashShopItemDao->getById(form.number("cashShopItemId"));
	demand(item.has_value(), "That isn't for sale.");
	const auto prop = item->isProp() ? DaoManager::propDao->getById(item->linkId) : std::nullopt;
	const auto record = DaoManager::userCashShopItemDao->getByCashShopItemId(item->id);
	UserCashShopItem bought = record.value_or(UserCashShopItem());

	const std::int64_t count = form.number("count");
	demand(count > 0 && count <= mostAtOnce, "You can't buy that many.");
	demandStock(*item, leftInShop(*item, prop, player.vip(), bought).value_or(mostAtOnce), count);
	pay(player, *item, bought, count);
	hand(player, *item, prop, std::int32_t(count));

	bought.todayAmount += std::int32_t(count);
	bought.totalAmount += std::int32_t(count);
	if (record)
		player.update(bought);
	else {
		bought.id = player.newId();
		bought.cashShopItemId = item->id;
		player.add(bought);
	}
	return changed(player);
}
ROUTE("/cashShop/buyCashShopItem.html", buyCashShopItem)

const Midnight restock([](Player& player) {
	for (UserCashShopItem& bought : BaseDao::queryCachObjectWithoutValidate<UserCashShopItem>(
			 "select * from UserCashShopItem where todayAmount > 0")) {
		bought.todayAmount = 0;
		player.update(bought);
	}
});

} // namespace
