// The honour shop.

#include "game/data/rules/ShopLimit.h"
#include "game/data/shop/HonorShopItemDao.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"

namespace {

VhDataChangeResponse buyHonorShopItem(Player& player, const Form& form) {
	const auto item = DaoManager::honorShopItemDao->getById(form.number("honorShopItemId"));
	demand(item.has_value(), "That isn't for sale.");
	const std::int64_t times = form.number("count");
	demand(times > 0 && times <= mostAtOnce, "You can't buy that many.");
	const std::int64_t price = item->price * times;
	demand(player.user.honorPoint >= price, "You are short of honour. Other managers are where you win it.");
	player.user.honorPoint -= price;

	RewardDetail goods;
	goods.type = item->type == HonorShopItem::TYPE_OMNIPOTENT_SPALL ? RewardType::POPU : item->type;
	goods.linkId = item->linkId;
	goods.amount = std::int32_t(item->count * times);
	if (goods.isFootballerReward()) demandRoom(player, goods.amount);
	grant(player, std::vector{goods});
	return changed(player);
}
ROUTE("/honorShop/buyHonorShopItem.html", buyHonorShopItem)

} // namespace
