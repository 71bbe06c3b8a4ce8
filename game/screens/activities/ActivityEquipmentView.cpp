#include "game/screens/activities/ActivityEquipmentView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/ConfirmBaseView.h"
#include "game/data/activity/UserActivityDetails4EquipmentDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/ActivitySigning.h"
#include "game/data/time/GameTime.h"
#include "game/net/Net.h"

void ActivityEquipmentView::refreshTable() {
	const auto signs = DaoManager::userActivityDetails4EquipmentDao->getByActivityId(activityId);
	signCountLabel->setText(interfaceText("activity.sign.row", signs ? signs->signMax() : 0));
	resetGrid(*signTable);
	resetGrid(*rewardTable);
	if (!signs || !activity) return;
	refreshSignTable(signs->signInfo);
	refreshRewardTable();
}

void ActivityEquipmentView::refreshSignTable(const std::string& signInfo) {
	const std::int64_t today = ActivitySigning::dayOf(*activity, GameTime::instance().currentTime());
	for (std::size_t i = 0; i < signInfo.size(); ++i) {
		auto& cell = Layout::create<ActivityEquipmentSignCell>("Prefabs/activityEquipmentSignCell", &signTable->node());
		cell.init(std::int64_t(i) + 1, today, signInfo[i] == '1');
		cell.patchHandler.add({this, &ActivityEquipmentView::patchSignCell});
	}
	signTable->arrange();
}

void ActivityEquipmentView::refreshRewardTable() {
	for (const auto& offer : DaoManager::userActivityDetailsDao->listAllByActivityKeepOrder(activityId)) {
		auto& cell =
			Layout::create<ActivityEquipmentRewardCell>("Prefabs/activityEquipmentRewardCell", &rewardTable->node());
		cell.init(offer);
		cell.receiveHandler.add({this, &ActivityEquipmentView::receiveReward});
	}
	rewardTable->arrange();
}

void ActivityEquipmentView::patchSignCell(ActivityEquipmentSignCell& cell) {
	askedDay = cell.dayNumber;
	const std::string price = ConfirmBaseView::cashSprite + std::to_string(ActivitySigning::PATCH_SIGN_COST);
	MainController::instance().showConfirm(
		interfaceText("activity.sign.confirm", price, askedDay), {this, &ActivityEquipmentView::patch});
}

void ActivityEquipmentView::receiveReward(ActivityEquipmentRewardCell& cell) {
	askedOffer = cell.userActivityDetails;
	askedPrice = cell.activityDetails->cashPrice;
	const std::string price = ConfirmBaseView::cashSprite + std::to_string(askedPrice);
	MainController::instance().showConfirm(
		interfaceText("activity.buy.equip.confirm", price, cell.equipment->localizedName()),
		{this, &ActivityEquipmentView::buy});
}

Routine ActivityEquipmentView::patchSign() {
	if (!canPay(ActivitySigning::PATCH_SIGN_COST)) co_return;
	Answer<VhDataChangeResponse> answer(
		Net::URL_ACTIVITY_EQUIPMENT_PATCH_SIGN, {{"dayNumber", std::to_string(askedDay)}});
	co_await answer;
	if (answer->success) refreshView();
}

Routine ActivityEquipmentView::buyOffer() {
	if (!canPay(askedPrice)) co_return;
	const auto received = TimedActivityView::receiveReward(askedOffer);
	co_await received;
	if (!received->success) co_return;
	MainController::instance().showToastMessage(received->message);
	refreshView();
}

bool ActivityEquipmentView::canPay(std::int64_t price) {
	if (currentPlayer().cashCoin >= price) return true;
	MainController::instance().showConfirm(
		interfaceText("common.notEnoughCash"), {this, &ActivityEquipmentView::gotoRecharge});
	return false;
}

void ActivityEquipmentView::gotoRecharge() {
	MainController::instance().popView(VHConstanString::VIEW_RECHARGE, {this, &ActivityEquipmentView::initView});
}
