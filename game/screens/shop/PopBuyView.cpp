#include "game/screens/shop/PopBuyView.h"

#include "game/app/MainController.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reports/MyTDGAItem.h"
#include "game/data/rules/ShopLimit.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/shop/CashShopItemDao.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserCashShopItemDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Arena.h"

#include <algorithm>
#include <utility>

void PopBuyView::preinit4BuyProp(std::int64_t propId) {
	const auto prop = DaoManager::propDao->getById(propId);
	const CashShopItem item = DaoManager::cashShopItemDao->getByLinkId(propId).value_or(CashShopItem());
	const auto bought = DaoManager::userCashShopItemDao->getByCashShopItemId(item.id).value_or(UserCashShopItem());
	begin({
		.title = interfaceText("prop.buy.one.item.pre", prop.value_or(Prop()).localizedName()),
		.ladder = item.priceChange ? item.getBuyTimesCostType() : "",
		.price = item.priceChange ? 0 : item.defaultPrice,
		.bought = bought.todayAmount,
		.url = Net::URL_BUY_CASH_SHOP_ITEM,
		.fields = {{"cashShopItemId", std::to_string(item.id)}},
		.spentOn = item.getItemName(),
		.spentFrom = 2,
		.reportsUnits = item.priceChange,
	});
}

void PopBuyView::preinit4BuyTollgateChance(std::int64_t tollgateId, Handler<> bought) {
	const LegendTollgate tollgate = DaoManager::legendTollgateDao->getById(tollgateId).value_or(LegendTollgate());
	const auto record = DaoManager::userLegendTollgateDao->getByTollgateId(tollgateId);
	onBuySuccessCallback = std::move(bought);
	begin({
		.title = interfaceText("prop.buy.challenge.once"),
		.ladder = BuyTimesCost::getBuyTimesCostTypeByTollgateType(tollgate.type).value_or(""),
		.bought = record ? record->todayBuyedTimes : 0,
		.dailyLimit = currentAllowances().getMaxBuyCountByTollgateType(tollgate.type),
		.url = Net::URL_BUY_TOLLGATE_CHALLENGE_CHANCE,
		.fields = {{"tollgateId", std::to_string(tollgateId)}},
		.spentOn = tollgate.getTollgateBuyCountName4TDGA(),
		.spentFrom = 2,
		.reportsUnits = true,
	});
}

void PopBuyView::preinit4BuyTrainChance(Handler<> bought) {
	onBuySuccessCallback = std::move(bought);
	begin({
		.title = interfaceText("prop.buy.train.once"),
		.ladder = BuyTimesCost::TRAIN_TYPE,
		.bought = currentPlayer().todayBuyTrainCount,
		.dailyLimit = currentAllowances().trainTimes,
		.url = Net::URL_ADD_TRAIN_COUNT,
		.spentOn = "购买额外训练次数",
	});
}

void PopBuyView::preinit4BuyArenaChance(const UserArenaWithRank& userArena, Handler<const UserArenaWithRank&> bought) {
	onBuySuccessCallback2 = std::move(bought);
	begin({
		.title = interfaceText("prop.buy.arena.once"),
		.ladder = BuyTimesCost::ARENA_TYPE,
		.bought = userArena.challengeBuyTimes,
		.dailyLimit = currentAllowances().pvpArenaBuyTimes,
		.url = Net::URL_ARENA_BUY_CHANCE,
		.countField = "times",
		.isArena = true,
		.spentOn = MyTDGAItem::BUY_ARENA_CHANCE_COUNT,
	});
}

void PopBuyView::preinit4BuyConsortiumTaskTimes(Handler<> bought) {
	onBuySuccessCallback = std::move(bought);
	begin({
		.title = interfaceText("prop.buy.consortium.task.once"),
		.ladder = BuyTimesCost::CONSORTIUM_TASK,
		.bought = currentPlayer().todayConsortiumTaskBuyTimes,
		.dailyLimit = currentAllowances().consortiumTaskBuyTimes,
		.url = Net::URL_BUY_CONSORTIUM_TASK,
		.spentOn = MyTDGAItem::BUY_CONSORTIUM_TASK_COUNT,
	});
}

void PopBuyView::begin(Offer newOffer) {
	offer = std::move(newOffer);
	day = GameTime::instance().currentTime().date();
	titleLabel->setText(offer.title);
	amount->change.add({this, &PopBuyView::showTotal});
	initView();
}

// Another day starts with the first price and the full limit. On the same day nothing changes: if a purchase went
// through and only its answer was lost, the player can simply press again.
void PopBuyView::refreshAfterReload() {
	const engine::DateTime today = GameTime::instance().currentTime().date();
	if (std::exchange(day, today) == today) return;
	offer.bought = 0;
	initView();
}

void PopBuyView::initView() {
	const std::int64_t left = offer.dailyLimit ? std::max(*offer.dailyLimit - offer.bought, 0) : mostAtOnce;
	vipLimitLabel->setActive(offer.dailyLimit.has_value());
	vipLimitLabel->setText(interfaceText("prop.buy.vip.buy.times", currentPlayer().vipLevel, left));
	amount->setRange(std::min<std::int64_t>(1, left), left);
	showTotal();
}

std::optional<std::int64_t> PopBuyView::getUnitPrice(std::int32_t unit) const {
	if (offer.ladder.empty()) return offer.price > 0 ? std::optional(offer.price) : std::nullopt;
	const auto step = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(offer.ladder, offer.bought + unit);
	return step ? std::optional(step->price) : std::nullopt;
}

void PopBuyView::showTotal() {
	const std::int32_t units = chosen();
	const auto lastPrice = getUnitPrice(std::max(units, 1));
	totalPrice = 0;
	for (std::int32_t unit = 1; unit <= units; ++unit) totalPrice += getUnitPrice(unit).value_or(0);
	unitPriceLabel->setText(lastPrice ? std::to_string(*lastPrice) : "-");
	totalPriceLabel->setText(std::to_string(totalPrice));

	const char* obstacle = units == 0           ? "prop.buy.times.runout"
		: totalPrice > currentPlayer().cashCoin ? "buy.cashNotEnough"
												: nullptr;
	errorLabel->setText(obstacle ? interfaceText(obstacle) : "");
	confirmButton->setUsable(lastPrice && !obstacle);
}

Routine PopBuyView::clickConfirmBuy() {
	engine::FormFields fields = offer.fields;
	fields.emplace_back(offer.countField, std::to_string(chosen()));
	if (offer.isArena) {
		Answer<ArenaBuyChanceResponse> bought(offer.url, std::move(fields));
		co_await bought;
		if (!bought->success) co_return;
		close();
		onBuySuccessCallback2(bought->data.userArenaWithRanking);
	} else {
		Answer<VhDataChangeResponse> bought(offer.url, std::move(fields));
		co_await bought;
		if (!bought->success) co_return;
		close();
		onBuySuccessCallback();
	}
}

void PopBuyView::close() {
	submitRecords();
	_clickClose();
	MainController::instance().showToastMessage(interfaceText("buy.success"));
}

void PopBuyView::submitRecords() const {
	const auto record = [&](std::int32_t count, std::int64_t cash) {
		PlatformServices::current().submitConsumptionRecord(
			offer.spentOn, 1, offer.spentFrom, count, 1, std::int32_t(cash));
	};
	if (!offer.reportsUnits) return record(chosen(), offer.ladder.empty() ? offer.price : totalPrice);
	for (std::int32_t unit = 1; unit <= chosen(); ++unit) record(1, getUnitPrice(unit).value_or(0));
}
