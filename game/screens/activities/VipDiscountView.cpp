#include "game/screens/activities/VipDiscountView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/ConfirmBaseView.h"
#include "game/data/activity/ActivityDetails4VipDiscountDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/UserVipRecordDao.h"
#include "game/net/Net.h"

#include <string>

void VipDiscountView::refreshTable() {
	resetGrid(*table);
	for (const auto& discount : DaoManager::activityDetails4VipDiscountDao->listByActivityId(activityId)) {
		auto& cell = Layout::create<VipDiscountCell>("Prefabs/vipDiscountCell", &table->node());
		cell.init(discount);
		cell.buyHandler.add({this, &VipDiscountView::askToBuy});
		cell.rechargeHandler.add({this, &VipDiscountView::gotoRecharge});
	}
	table->arrange();
}

void VipDiscountView::askToBuy(VipDiscountCell& cell) {
	MainController& main = MainController::instance();
	const ActivityDetails4VipDiscount& discount = cell.vipDiscount;
	if (currentPlayer().cashCoin < discount.discountPrice)
		return main.showConfirm(interfaceText("common.notEnoughCash"), {this, &VipDiscountView::gotoRecharge});
	askedRecord = cell.userVipInfo.id;
	const std::string price = ConfirmBaseView::cashSprite + std::to_string(discount.discountPrice);
	main.showConfirm(
		interfaceText("vipDiscount.confirm", price, discount.vipLevel), {this, &VipDiscountView::doBuyReward});
}

void VipDiscountView::gotoRecharge() {
	MainController::instance().popView(VHConstanString::VIEW_RECHARGE, {this, &VipDiscountView::initView});
}

Routine VipDiscountView::buyReward() {
	const std::int64_t recordId = askedRecord;
	Answer<VhDataChangeResponse> answer(
		Net::URL_BUY_VIP_REWARD, {{"id", std::to_string(recordId)}, {"isDiscount", "true"}});
	co_await answer;
	if (!answer->success) co_return;
	if (auto record = DaoManager::userVipRecordDao->getById(recordId)) {
		record->buyReward = true;
		DaoManager::userVipRecordDao->update(*record);
	}
	for (VipDiscountCell* cell : table->node().getAllBelow<VipDiscountCell>()) cell->initCell();
	MainController::instance().showToastMessage(interfaceText("buy.success"));
}

void VipDiscountCell::init(const ActivityDetails4VipDiscount& discount) {
	vipDiscount = discount;
	initCell();
}

void VipDiscountCell::initCell() {
	userVipInfo = DaoManager::userVipRecordDao->getUserVipInfoByLevel(vipDiscount.vipLevel).value_or(UserVipInfo());
	nameLabel->setText(interfaceText("vipDiscount.name", vipDiscount.vipLevel));
	tipLabel->setText(interfaceText("vipDiscount.condition", vipDiscount.vipLevel));
	rewards->show(userVipInfo.rewardId);
	oldPriceLabel->setText(std::to_string(userVipInfo.rewardPrice));
	newPriceLabel->setText(std::to_string(vipDiscount.discountPrice));
	rechargeButton->setActive(userVipInfo.lockReward);
	undoButton->setActive(!userVipInfo.lockReward && userVipInfo.buyReward);
	buyButton->setActive(!userVipInfo.lockReward && !userVipInfo.buyReward);
}
