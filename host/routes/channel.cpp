// Buying cash through the distribution channel: an order is opened, paid at the channel, and credited once.

#include "engine/core/Text.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/ChannelToken.h"
#include "game/data/player/UserVipRecord.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/shop/PeriodRechargeCardDao.h"
#include "game/data/shop/RechargeDao.h"
#include "game/net/responses/Payment.h"
#include "host/Calendar.h"
#include "host/Player.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

#include <algorithm>

namespace {

constexpr std::int64_t periodCard = 1; // the type of an order for the card; 0 buys a package of cash

std::string orderNote(const std::string& order) {
	return "order " + order;
}
std::string packageNote(std::int64_t recharge) {
	return "recharged " + engine::toText(recharge);
}

VHResponse openOrder(Player& player, const Form& form) {
	player.demandTeam();
	const std::int64_t id = form.number("rechargeId"), type = form.number("rechargeType");
	const auto cards = DaoManager::periodRechargeCardDao->listAll();
	if (type == periodCard)
		demand(std::ranges::count(cards, id, &PeriodRechargeCard::id) && player.fact("periodCardEnd") < today(),
			"Your card is still running.");
	else
		demand(type == 0 && DaoManager::rechargeDao->getRechargeById(id), "That is not for sale.");
	const std::string order = engine::toText(player.newId());
	player.setNote(orderNote(order), "open " + engine::toText(type) + " " + engine::toText(id));
	return saying(order);
}
ROUTE("/channel/payRequestKTUWP.html", openOrder)

// The channel tells that an order was paid.
VHResponse paid(Player& player, const Form& form) {
	const std::string order = form.text("orderId");
	demand(form.text("token") == channelToken(order), "That payment isn't valid.");
	const auto words = engine::split(player.note(orderNote(order)), " ");
	demand(words.front() == "open", "There is no such order.");
	player.setNote(orderNote(order), "paid " + words.at(1) + " " + words.at(2));
	return {};
}
ROUTE("/channel/paid.html", paid)

void reachVipLevels(Player& player) {
	while (const auto next = DaoManager::vipConfigDao->getByLevel(player.user.vipLevel + 1)) {
		if (player.user.rechargeCount < next->needCash) return;
		player.user.vipLevel = next->level;
		UserVipRecord record;
		record.id = player.newId();
		record.vipLevel = next->level;
		player.add(record);
	}
}

void credit(Player& player, std::int64_t bought, std::int64_t gift) {
	player.user.cashCoin += bought + gift;
	player.user.rechargeCount += bought;
	did(player, Deed::CashBought, bought);
	reachVipLevels(player);
}

VhDataChangeResponse payCheck(Player& player, const Form& form) {
	const std::string note = orderNote(form.text("orderId"));
	const auto words = engine::split(player.note(note), " ");
	demand(words.front() == "paid", "", VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT);
	const std::int64_t id = engine::toInt64(words.at(2));
	if (engine::toInt64(words.at(1)) == periodCard) {
		const PeriodRechargeCard card = DaoManager::periodRechargeCardDao->listAll().front();
		credit(player, card.firstAmount, 0);
		player.setFact("periodCardDay", today());
		player.setFact("periodCardEnd", std::max(today(), player.fact("periodCardEnd")) + card.totalDays);
	} else {
		const Recharge package = DaoManager::rechargeDao->getRechargeById(id).value();
		credit(player, package.amount, player.fact(packageNote(id)) ? package.normalGift : package.firstTimeGift);
		player.setFact(packageNote(id), 1);
	}
	player.setNote(note, "credited");
	return changed(player);
}
ROUTE("/channel/payCheck.html", payCheck)

const Midnight dailyCash([](Player& player) {
	const std::int64_t days = std::min(today(), player.fact("periodCardEnd")) - player.fact("periodCardDay");
	if (days <= 0) return;
	player.user.cashCoin += days * DaoManager::periodRechargeCardDao->listAll().front().everyAmount;
	player.setFact("periodCardDay", today());
});

LoadRechargeInfoResponse loadRechargeInfo(Player& player, const Form&) {
	LoadRechargeInfoResponse response;
	const std::int64_t left = player.fact("periodCardEnd") - today();
	response.data.periodRechargeCardLeftDays = std::int32_t(std::max<std::int64_t>(left, -1));
	for (const Recharge& package : DaoManager::rechargeDao->listAll())
		response.data.rechargedList.push_back(player.fact(packageNote(package.id)) != 0);
	return response;
}
ROUTE("/recharge/loadRechargeInfo.html", loadRechargeInfo)

} // namespace
