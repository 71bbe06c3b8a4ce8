#include "game/screens/shop/QiutanShopView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/ClockText.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/shop/QiutanActivityRewardDao.h"
#include "game/data/shop/QiutanRewardDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

#include <algorithm>
#include <cmath>

void QiutanShopView::_initCommonData() {
	if (qiutanShopCell) qiutanShopCell->changeSelected(false);
	qiutanShopCell = nullptr;
	buyButton->setUsable(false);
	const User user = currentPlayer();
	soulLabel->setText(std::to_string(user.soul));
	const auto cost = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(
		BuyTimesCost::REFRESH_QIUTAN, user.todayRefreshQiutanTimes + 1);
	refreshPrice->setActive(cost.has_value());
	refreshPrice->show("cashCoin", cost ? cost->price : 0);
	refreshCountLabel->setText(
		interfaceText("qiutanShop.left", currentAllowances().refreshQiutan - user.todayRefreshQiutanTimes));
}

Routine QiutanShopView::load() {
	_initCommonData();
	Answer<LoadQiutanShopResponse> loaded(Net::URL_QIUTAN_SHOP);
	co_await loaded;
	if (!loaded->success) co_return retry->setActive(true);
	showOffers(loaded->data);
}

void QiutanShopView::showOffers(const LoadQiutanShopResponseData& data) {
	retry->setActive(false);
	nextOffers = GameTime::instance().currentTime() + double(data.nextRefreshTime);
	start("countdown", countDown());
	start("offers", refreshView());
}

// The countdown leaves out days.
Routine QiutanShopView::countDown() {
	const auto left = [this] { return nextOffers - GameTime::instance().currentTime(); };
	for (; left() > 0; co_await seconds(0.5)) timeLabel->setText(clockText(std::fmod(left(), 86400)));
	initView();
}

Routine QiutanShopView::refreshView() {
	_initCommonData();
	resetGrid(*offers);
	for (QiutanActivityReward& offer : DaoManager::qiutanActivityRewardDao->listAll()) {
		co_await nextFrame();
		offer.qiutanReward = DaoManager::qiutanRewardDao->getById(offer.qiutanRewardId);
		auto& cell = Layout::create<QiutanShopCell>("Prefabs/qiutanShopCell", &offers->node());
		cell.init(offer);
		cell.selectHandler.add({this, &QiutanShopView::selectPropHandler});
		if (offer.id == selectedId) selectPropHandler(cell);
	}
}

void QiutanShopView::selectPropHandler(QiutanShopCell& cell) {
	if (!cell.qiutanActivityReward.buyed) {
		if (qiutanShopCell) qiutanShopCell->changeSelected(false);
		cell.changeSelected(true);
		qiutanShopCell = &cell;
		selectedId = cell.qiutanActivityReward.id;
	}
	buyButton->setUsable(bool(qiutanShopCell));
}

Routine QiutanShopView::clickBuyProp() {
	if (!qiutanShopCell) co_return;
	QiutanActivityReward offer = qiutanShopCell->qiutanActivityReward;
	Answer<VhDataChangeResponse> bought(Net::URL_QIUTAN_SHOP_BUY, {{"id", std::to_string(offer.id)}});
	co_await bought;
	if (!bought->success) co_return;
	MainController::instance().showToastMessage(interfaceText("qiutanShop.buySuccess"));
	offer.buyed = true;
	DaoManager::qiutanActivityRewardDao->update(offer);
	start("offers", refreshView());
}

Routine QiutanShopView::clickRefreshShop() {
	Answer<LoadQiutanShopResponse> loaded(Net::URL_REFRESH_QIUTAN_SHOP);
	co_await loaded;
	if (!loaded->success) co_return;
	showOffers(loaded->data);
	engine::Touch::current().expectFirstLook(); // the next ones cost cash, too
}

void QiutanShopView::clickFootballerTrade() {
	if (activityView && MainController::instance().mayOpen(VHConstanString::VIEW_FOOTBALLER_TRADE))
		activityView->showQiutanTrade();
}
