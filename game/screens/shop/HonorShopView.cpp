#include "game/screens/shop/HonorShopView.h"

#include "game/app/MainController.h"
#include "game/data/shop/HonorShopItemDao.h"
#include "game/data/shop/PropDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/shop/ShopPages.h"

BOUND_MEMBERS(HonorShopView, tabs, pages, dots)
BOUND_HANDLERS(HonorShopView, showDot)

namespace {

// For each tab, in order: what is sold there, and its cell.
constexpr struct {
	const char* types[2];
	const char* cell;
} shelves[] = {
	{{HonorShopItem::TYPE_SPALL, HonorShopItem::TYPE_OMNIPOTENT_SPALL}, "Prefabs/honorSHopSpallCell"},
	{{HonorShopItem::TYPE_PROP, ""}, "Prefabs/honorSHopPropCell"},
	{{HonorShopItem::TYPE_FOOTBALLER, ""}, "Prefabs/honorSHopFootballerCell"},
};

} // namespace

void HonorShopView::onStart() {
	tabs->change.add({this, &HonorShopView::showTab});
	showTab(0);
}

// Stays on the same page: one tap buys here, so no other article may move under the player's finger.
void HonorShopView::refreshAfterReload() {
	openPage(tabs->chosen(), pageInSight(*pages));
}

void HonorShopView::openPage(int tab, int page) {
	const auto& shelf = shelves[tab];
	const auto add = [this, &shelf](Node& place, const HonorShopItem& item) {
		auto& cell = Layout::create<BaseHonorShopItemCell>(shelf.cell, &place);
		cell.init(item);
		cell.buyHandler.add({this, &HonorShopView::toBuyItem});
	};
	start("pages",
		fillShopPages(pages, dots, "Prefabs/honorCell",
			DaoManager::honorShopItemDao->listRecordsByType(shelf.types[0], shelf.types[1]), add, page));
}

void HonorShopView::showDot() {
	dots->changeBottomGridSprite(pageInSight(*pages));
}

Routine HonorShopView::toBuyItem(HonorShopItem item) {
	Answer<VhDataChangeResponse> bought(
		Net::URL_BUY_HONOR_SHOP_ITEM, {{"honorShopItemId", std::to_string(item.id)}, {"count", "1"}});
	co_await bought;
	if (!bought->success) co_return;
	const auto prop = item.type == HonorShopItem::TYPE_PROP ? DaoManager::propDao->getById(item.linkId) : std::nullopt;
	MainController::instance().showToastMessage(
		interfaceText(prop && prop->canUse ? "buy.success.toBag" : "honor.shop.buy.success"));
}
