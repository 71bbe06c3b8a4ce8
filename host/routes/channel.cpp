// Buying cash through the distribution channel: an order is opened, paid at the channel's store, and credited once.

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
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

// The store is part of the game: it takes no real money, only the pocket money that the player has saved.
constexpr std::int64_t pocketMoneyADay = 100;

const Midnight morePocketMoney([](Player& player) {
	constexpr std::int64_t mostDays = 30; // nobody gets rich by a clock that was years behind
	const std::int64_t days = std::min(daysSince(player, "pocketMoneyDay"), mostDays);
	player.setFact("pocketMoney", player.fact("pocketMoney") + days * pocketMoneyADay);
});

// The card brings cash on each of its days, and can be bought again after the last one. Both facts may be ahead of a
// clock that was put back.
std::int64_t cardDaysLeft(const Player& player) {
	const std::int64_t last = std::max(today(), player.fact("periodCardDay")); // that it has paid for
	return std::max<std::int64_t>(0, player.fact("periodCardEnd") - last);
}

std::string packageNote(std::int64_t recharge) {
	return "recharged " + engine::toText(recharge);
}

// An order as the host notes it.
struct Order {
	std::string status; // "open", then "paid", then "credited"; empty for an unknown one
	std::int64_t type = 0;
	std::int64_t rechargeId = 0;

	static Order of(const Player& player, const std::string& id) {
		const auto words = engine::split(player.note("order " + id), " ");
		if (words.size() < 3) return {};
		return {words[0], engine::toInt64(words[1]), engine::toInt64(words[2])};
	}
	void note(Player& player, const std::string& id, const char* newStatus) const {
		player.setNote("order " + id, engine::join({newStatus, engine::toText(type), engine::toText(rechargeId)}, " "));
	}
	std::int32_t price() const {
		return type == periodCard ? DaoManager::periodRechargeCardDao->listAll().front().price
								  : DaoManager::rechargeDao->getRechargeById(rechargeId).value().price;
	}
};

VHResponse openOrder(Player& player, const Form& form) {
	const std::int64_t id = form.number("rechargeId"), type = form.number("rechargeType");
	const auto cards = DaoManager::periodRechargeCardDao->listAll();
	if (type == periodCard)
		demand(std::ranges::count(cards, id, &PeriodRechargeCard::id) && cardDaysLeft(player) == 0,
			"Your card is still running.");
	else
		demand(type == 0 && DaoManager::rechargeDao->getRechargeById(id), "That isn't for sale.");
	const std::string order = engine::toText(player.newId());
	Order{"", type, id}.note(player, order, "open");
	return saying(order);
}
ROUTE("/channel/payRequestKTUWP.html", openOrder)

// The order that the store asks the player about.
StoreOrderResponse storeOrder(Player& player, const Form& form) {
	const Order order = Order::of(player, form.text("orderId"));
	demand(order.status == "open", "There is no such order.");
	StoreOrderResponse response;
	response.data.price = order.price();
	response.data.pocketMoney = player.fact("pocketMoney");
	return response;
}
ROUTE("/channel/storeOrder.html", storeOrder)

// The store reports that an order was paid.
VHResponse paid(Player& player, const Form& form) {
	const std::string id = form.text("orderId");
	demand(form.text("token") == channelToken(id), "That payment isn't valid.");
	const Order order = Order::of(player, id);
	demand(order.status == "open", "There is no such order.");
	const std::int64_t left = player.fact("pocketMoney") - order.price();
	demand(left >= 0, "You haven't saved enough pocket money.");
	player.setFact("pocketMoney", left);
	order.note(player, id, "paid");
	player.setNote("paid orders", player.note("paid orders") + id + " ");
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

// Does nothing for an order that isn't paid, or was credited before.
bool creditOrder(Player& player, const std::string& id) {
	const Order order = Order::of(player, id);
	if (order.status != "paid") return false;
	if (order.type == periodCard) {
		const PeriodRechargeCard card = DaoManager::periodRechargeCardDao->listAll().front();
		credit(player, card.firstAmount, 0);
		player.setFact("periodCardEnd", today() + cardDaysLeft(player) + card.totalDays);
		player.setFact("periodCardDay", today());
	} else {
		const Recharge package = DaoManager::rechargeDao->getRechargeById(order.rechargeId).value();
		const std::string bought = packageNote(package.id);
		credit(player, package.amount, player.fact(bought) ? package.normalGift : package.firstTimeGift);
		player.setFact(bought, 1);
	}
	order.note(player, id, "credited");
	return true;
}

VhDataChangeResponse payCheck(Player& player, const Form& form) {
	demand(creditOrder(player, form.text("orderId")), "", VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT);
	return changed(player);
}
ROUTE("/channel/payCheck.html", payCheck)

// A game that ended between payment and check doesn't ask again.
const SigningIn creditForgottenOrders([](Player& player) {
	for (const std::string& id : engine::split(player.note("paid orders"), " "))
		if (creditOrder(player, id)) player.reload();
	player.setNote("paid orders", "");
});

const Midnight dailyCash([](Player& player) {
	const std::int64_t left = player.fact("periodCardEnd") - player.fact("periodCardDay");
	if (left <= 0) return;
	const std::int64_t days = daysSince(player, "periodCardDay");
	player.user.cashCoin += std::min(left, days) * DaoManager::periodRechargeCardDao->listAll().front().everyAmount;
	player.setFact("periodCardEnd", today() + left - days);
});

std::string payLevel(Visit&, const Form&) {
	return "5";
}
TEXT_ROUTE("/paylevel.txt", payLevel)

LoadRechargeInfoResponse loadRechargeInfo(Player& player, const Form&) {
	LoadRechargeInfoResponse response;
	const std::int64_t left = cardDaysLeft(player);
	response.data.periodRechargeCardLeftDays = left > 0 ? std::int32_t(left) : -1; // 0 would mean that it still runs
	for (const Recharge& package : DaoManager::rechargeDao->listAll())
		response.data.rechargedList.push_back(player.fact(packageNote(package.id)) != 0);
	return response;
}
ROUTE("/recharge/loadRechargeInfo.html", loadRechargeInfo)

} // namespace
