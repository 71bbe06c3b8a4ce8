// The growth fund: bought once, it pays cash at milestones of the team. Other managers buy it, too.

#include "host/Fund.h"
#include "game/data/player/VipConfig.h"
#include "game/data/shop/GrowthFundDao.h"
#include "game/data/shop/GrowthFundDetailDao.h"
#include "game/data/shop/UserGrowthFundDetailDao.h"
#include "game/net/responses/Rewards.h"
#include "host/Player.h"
#include "host/Route.h"

#include <string>

namespace {

constexpr std::int64_t buyersADay = 10;
constexpr const char* newBuyers = "fundBuyers"; // since the team was founded

const Midnight othersBuy([](Player& player) { player.setFact(newBuyers, player.fact(newBuyers) + buyersADay); });

} // namespace

GrowthFund growthFund(const Player& player) {
	GrowthFund fund = DaoManager::growthFundDao->current().value();
	fund.totalCount += player.fact(newBuyers) + player.user.buyedFund;
	return fund;
}

namespace {

GrowthFundHomeResponse home(Player& player, const Form&) {
	GrowthFundHomeResponse response;
	response.data.growthFund = growthFund(player);
	return response;
}
ROUTE("/fund/home.html", home)

VhDataChangeResponse buyFund(Player& player, const Form&) {
	demand(!player.user.buyedFund, "You have bought the fund already.");
	demand(player.vip().openBuyFund, "Your VIP level is too low for the fund.");
	player.payCash(growthFund(player).price);
	player.user.buyedFund = true;
	VhDataChangeResponse response = changed(player);
	response.message = "You're in! Each milestone of your team pays now.";
	return response;
}
ROUTE("/fund/buyFund.html", buyFund)

VhDataChangeResponse receiveReward(Player& player, const Form& form) {
	auto step = DaoManager::userGrowthFundDetailDao->getById(form.number("userGrowthFundDetailId"));
	demand(step.has_value(), "The fund has no such milestone.");
	demand(player.user.buyedFund, "Buy the fund first, then it pays.");
	demand(player.user.level >= step->target, "Your team isn't there yet.");
	demand(!step->received, "You have had that already.");
	const std::int32_t cash = DaoManager::growthFundDetailDao->getById(step->growthFundDetailId).value().rewardCashCoin;
	player.user.cashCoin += cash;
	step->received = true;
	player.update(*step);
	VhDataChangeResponse response = changed(player);
	response.message = "The fund has paid " + std::to_string(cash) + " cash.";
	return response;
}
ROUTE("/fund/receiveReward.html", receiveReward)

} // namespace
