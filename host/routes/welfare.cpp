// Presents for everybody, which open as more managers buy the growth fund.

#include "game/data/reward/RewardDetailDao.h"
#include "game/data/shop/UserWelfareDao.h"
#include "game/data/shop/WelfareConfigDao.h"
#include "host/Fund.h"
#include "host/Rewards.h"
#include "host/Route.h"

#include <string>

namespace {

VhDataChangeResponse receiveReward(Player& player, const Form& form) {
	auto present = DaoManager::userWelfareDao->getById(form.number("userWelfareId"));
	demand(present.has_value(), "There is no such present.");
	const WelfareConfig config = DaoManager::welfareConfigDao->getById(present->welfareId).value();
	demand(growthFund(player).totalCount >= config.buyCount, "Not enough managers have bought the fund yet.");
	demand(player.user.vipLevel >= config.vipLevel, "Your VIP level is too low for this present.");
	demand(!present->received, "You have had that already.");
	grantWithRoom(player, config.rewardId);
	present->received = true;
	player.update(*present);
	const RewardDetail item = DaoManager::rewardDetailDao->listByRewardId(config.rewardId).at(0);
	VhDataChangeResponse response = changed(player);
	response.message = "Yours: " + item.itemName + " x" + std::to_string(item.amount);
	return response;
}
ROUTE("/welfare/receiveReward.html", receiveReward)

} // namespace
