#include "game/screens/shop/PowerConfirmBuyView.h"

#include "game/app/MainController.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/shop/CashShopItemDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

void PowerConfirmBuyView::init(bool isPvePower) {
	load(isPvePower);
	showButton(false);
	initView();
}

void PowerConfirmBuyView::showButton(bool boughtOne) {
	okButtonObject->setActive(!boughtOne);
	continueBuyButtonObject->setActive(boughtOne);
}

void PowerConfirmBuyView::initView() {
	showDrink();
	const std::string ladder = BuyTimesCost::getBuyTimesCostTypeByPropType(prop.type).value_or("");
	const auto cost = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(ladder, todayBuyedTimes + 1);
	costPrice = cost ? cost->price : 0;
	const std::string shownPrice = cost ? std::to_string(costPrice) : "-";
	titleLabel->setText(interfaceText("buy.power.confirm.title", shownPrice, powerName()));
	des->setText(interfaceText("buy.power.confirm.des", prop.restoredPower(), powerName()));
	okButtonObject->setUsable(cost.has_value());
	continueBuyButtonObject->setUsable(cost.has_value());
}

Routine PowerConfirmBuyView::clickBuy() {
	if (remainBuyTimes < 1) MainController::instance().showAlert(interfaceText("buy.timesUp"));
	const auto article = DaoManager::cashShopItemDao->getByLinkId(prop.id);
	if (remainBuyTimes < 1 || !article) co_return;
	Answer<VhDataChangeResponse> bought(
		Net::URL_BUY_CASH_SHOP_ITEM, {{"cashShopItemId", std::to_string(article->id)}, {"count", "1"}});
	co_await bought;
	if (!bought->success) co_return;
	MainController::instance().showToastMessage(interfaceText("buy.success"));
	PlatformServices::current().submitConsumptionRecord(prop.localizedName(), 1, 3, 1, 1, std::int32_t(costPrice));
	initView();
	showButton(true);
}
