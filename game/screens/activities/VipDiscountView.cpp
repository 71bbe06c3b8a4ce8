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
		cell.buyHandler.add({this, &VipDiscountView::doBuyReward});
		cell.rechargeHandler.add({this, &VipDiscountView::initView});
	}
	table->arrange();
}

Routine VipDiscountView::buyReward(VipDiscountCell& cell) {
	const Ref<VipDiscountCell> bought = &cell;
	const std::int64_t recordId = cell.userVipInfo.id;
	Answer<VhDataChangeResponse> answer(
		Net::URL_BUY_VIP_REWARD, {{"id", std::to_string(recordId)}, {"isDiscount", "true"}});
	co_await answer;
	if (!answer->success) co_return;
	if (auto record = DaoManager::userVipRecordDao->getById(recordId)) {
		record->buyReward = true;
		DaoManager::userVipRecordDao->update(*record);
	}
	if (bought) bought->initCell();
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

void VipDiscountCell::clickBuy() {
	MainController& main = MainController::instance();
	if (currentPlayer().cashCoin < vipDiscount.discountPrice)
		return main.showConfirm(interfaceText("common.notEnoughCash"), {this, &VipDiscountCell::clickRecharge});
	const std::string price = ConfirmBaseView::cashSprite + std::to_string(vipDiscount.discountPrice);
	main.showConfirm(interfaceText("vipDiscount.confirm", price, vipDiscount.vipLevel), {this, &VipDiscountCell::buy});
}

void VipDiscountCell::clickRecharge() {
	MainController::instance().popView(VHConstanString::VIEW_RECHARGE, {this, &VipDiscountCell::refreshAll});
}
