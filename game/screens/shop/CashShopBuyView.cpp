#include "game/screens/shop/CashShopBuyView.h"

#include "game/app/MainController.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/ShopLimit.h"
#include "game/data/rules/ShopPrice.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserCashShopItemDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include <algorithm>

namespace {

std::optional<Prop> propOf(const CashShopItem& item) {
	return item.isProp() ? DaoManager::propDao->getById(item.linkId) : std::nullopt;
}

UserCashShopItem boughtSoFar(const CashShopItem& item) {
	return DaoManager::userCashShopItemDao->getByCashShopItemId(item.id).value_or(UserCashShopItem());
}

// How often the dressing room can still be extended.
std::int64_t extensionsLeft() {
	const std::int32_t most = DaoManager::gameDataDao->getGameData().value_or(GameData()).maxExtraPackageSizeBuyTimes;
	return std::max(0, most - currentPlayer().extraPackageSizeBuyTimes);
}

} // namespace

void CashShopBuyView::sell(const CashShopItem& article) {
	item = article;
	title->setText(item.getItemName());
	amount->change.add({this, &CashShopBuyView::showTotal});
	if (const auto prop = propOf(item); prop && prop->isKuoZan())
		amount->full.add({this, &CashShopBuyView::tellNoMoreRoom});
	initView();
}

// Another day has other limits and prices. If a purchase went through and only its answer was lost, nothing changes, so
// that the player can simply press again.
void CashShopBuyView::refreshAfterReload() {
	if (boughtSoFar(item).totalAmount != bought.totalAmount) return;
	const std::int64_t chosen = amount->amount();
	initView();
	amount->choose(chosen);
}

void CashShopBuyView::initView() {
	bought = boughtSoFar(item);
	const std::int64_t left = remaining();
	limitLabel->setText(limitText(left));
	amount->setRange(std::min<std::int64_t>(1, left), left);
	amount->choose(1);
	if (left == 0) amount->full(amount->node()); // its handler may say why
	showTotal();
}

std::int64_t CashShopBuyView::remaining() const {
	const auto prop = propOf(item);
	const std::int64_t left = leftInShop(item, prop, currentAllowances(), bought).value_or(mostAtOnce);
	return std::min(left, prop && prop->isKuoZan() ? extensionsLeft() : mostAtOnce);
}

void CashShopBuyView::tellNoMoreRoom() {
	if (amount->amount() >= extensionsLeft())
		MainController::instance().showToastMessage(interfaceText("buy.numExceeded"));
}

std::string CashShopBuyView::limitText(std::int64_t left) const {
	const VipConfig vip = currentAllowances();
	if (item.isVipLimitType() && shopCountOfVip(item, propOf(item), vip) != VipConfig::DEFAULT_PROP_TYPE_COUNT)
		return interfaceText("buy.vipLimit", vip.level, left);
	if (item.isPerdayLimitType()) return interfaceText("buy.perdayLimit", left);
	return item.isTotalLimitType() ? interfaceText("buy.totalLimit", left) : "";
}

// None if a unit has no price.
std::optional<std::int64_t> CashShopBuyView::total() const {
	std::int64_t sum = 0;
	for (std::int32_t unit = 1; unit <= amount->amount(); ++unit) {
		const auto cost = priceInShop(item, bought.todayAmount + unit);
		if (!cost) return std::nullopt;
		sum += *cost;
	}
	return sum;
}

void CashShopBuyView::showTotal() {
	const auto sum = total();
	price->setActive(sum.has_value());
	price->show(item.isGoldCostType() ? "gameCoin" : "cashCoin", sum.value_or(0));
	warningLabel->setActive(!price->isAffordable());
	warningLabel->setText(interfaceText(item.isGoldCostType() ? "buy.coinNotEnough" : "buy.cashNotEnough"));
}

Routine CashShopBuyView::buyItems() {
	MainController& main = MainController::instance();
	const auto count = std::int32_t(amount->amount());
	if (count < 1 || !total()) co_return main.showAlert(interfaceText("buy.timesUp"));
	Answer<VhDataChangeResponse> answer(
		Net::URL_BUY_CASH_SHOP_ITEM, {{"cashShopItemId", std::to_string(item.id)}, {"count", std::to_string(count)}});
	co_await answer;
	if (!answer->success) co_return;
	submitRecords(count);
	initView();
	if (count > 1) engine::Touch::current().expectFirstLook(); // the button is for a single one now
	const auto prop = propOf(item);
	main.showToastMessage(interfaceText(prop && prop->canUse ? "buy.success.toBag" : "buy.success"));
}

// Units whose price rises are reported one by one, the last one first.
void CashShopBuyView::submitRecords(std::int32_t count) const {
	const auto record = [&](std::int32_t units, std::int64_t cost) {
		PlatformServices::current().submitConsumptionRecord(item.getItemName(), 1, 1, units, 1, std::int32_t(cost));
	};
	if (!item.priceChange) return record(count, item.defaultPrice);
	for (std::int32_t unit = count; unit > 0; --unit)
		record(1, priceInShop(item, bought.todayAmount + unit).value_or(0));
}
