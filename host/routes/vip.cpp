// What cash buyers get: a pack for each VIP level, and a present for the first purchase.

#include "game/data/player/UserVipRecordDao.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/rules/VipPack.h"
#include "game/data/shop/FirstRechargeRewardDao.h"
#include "host/Rewards.h"
#include "host/Route.h"

namespace {

VhDataChangeResponse buyReward(Player& player, const Form& form) {
	auto record = DaoManager::userVipRecordDao->getById(form.number("id"));
	demand(record.has_value(), "You haven't reached that VIP level.");
	demand(!record->buyReward, "You have this pack already.");
	const VipConfig level = DaoManager::vipConfigDao->getByLevel(record->vipLevel).value();
	const auto discount = discountOf(vipDiscounts(), level.level);
	demand(discount || !form.flag("isDiscount"), "This activity is over."); // the player was shown a lower price
	player.payCash(discount.value_or(level.rewardPrice));
	grantWithRoom(player, level.rewardId);
	record->buyReward = true;
	DaoManager::userVipRecordDao->update(*record); // the game marks its own
	return changed(player);
}
ROUTE("/vip/buyReward.html", buyReward)

VhDataChangeResponse receiveFirstRechargeReward(Player& player, const Form&) {
	demand(player.user.isRecharged(), "You haven't bought any cash yet.");
	demand(!player.user.receiveFirstRechargeReward, "You have this present already.");
	grantWithRoom(player, DaoManager::firstRechargeRewardDao->find().value().rewardId);
	player.user.receiveFirstRechargeReward = true;
	return changed(player);
}
ROUTE("/activity/receiveFirstRechargeReward.html", receiveFirstRechargeReward)

} // namespace
