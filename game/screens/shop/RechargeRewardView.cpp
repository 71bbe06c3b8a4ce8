#include "game/screens/shop/RechargeRewardView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/UserVipRecordDao.h"
#include "game/data/rules/VipPack.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/shop/ShopPages.h"

using engine::PageSettler;

void RechargeRewardView::onStart() {
	openOn(currentPlayer().vipLevel);
}

// Stays on the level that the player has turned to.
void RechargeRewardView::refreshAfterReload() {
	const Node* page = pages->get<PageSettler>()->centred();
	openOn(page ? page->get<RechargeRewardCell>()->info.level : currentPlayer().vipLevel);
}

void RechargeRewardView::openOn(std::int32_t vipLevel) {
	vipProgress->refresh();
	start("pages", fillPages(vipLevel));
}

// Adds a page a frame, but all up to the opened one at once: no other pack's button is ever in its button's place.
Routine RechargeRewardView::fillPages(std::int32_t opened) {
	const auto levels = DaoManager::userVipRecordDao->listUserVipInfo();
	const auto discounts = vipDiscounts();
	pages->node().destroyChildren();
	dots->init(int(levels.size()), 1);
	co_await nextFrame();
	for (const UserVipInfo& level : levels) {
		auto& page = Layout::create<RechargeRewardCell>("Prefabs/rechargeRewardCell", &pages->node());
		page.info = level;
		page.currentDiscount = discountOf(discounts, level.level);
		page.buy.add({this, &RechargeRewardView::doBuyReward});
		page.initCell();
		pages->arrange();
		if (level.level < opened) continue;
		if (level.level == opened) pages->get<PageSettler>()->settleOn(page.node(), true);
		co_await nextFrame();
	}
}

void RechargeRewardView::showDot() {
	dots->changeBottomGridSprite(pageInSight(*pages));
}

void RechargeRewardView::clickRecharge() {
	MainController& main = MainController::instance();
	_clickClose();
	main.gotoView(VHConstanString::VIEW_RECHARGE);
}

Routine RechargeRewardView::buyReward(RechargeRewardCell& page) {
	const Ref<RechargeRewardCell> bought = &page;
	const std::string isDiscount = page.currentDiscount ? "True" : "False";
	Answer<VhDataChangeResponse> answer(
		Net::URL_BUY_VIP_REWARD, {{"id", std::to_string(page.info.id)}, {"isDiscount", isDiscount}});
	co_await answer;
	if (!answer->success || !bought) co_return;
	if (auto record = DaoManager::userVipRecordDao->getById(bought->info.id)) {
		record->buyReward = true;
		DaoManager::userVipRecordDao->update(*record);
	}
	PlatformServices::current().submitConsumptionRecord(
		"购买VIP礼包" + std::to_string(bought->info.level), 1, 1, 1, 1, bought->price());
	vipProgress->refresh();
	bought->info.buyReward = true;
	bought->initCell();
	MainController::instance().showToastMessage(interfaceText("recharge.buyRewardSuccess"));
}
