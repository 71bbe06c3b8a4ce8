#include "game/screens/shop/CashShopView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/shop/CashShopItemDao.h"
#include "game/screens/shop/CashShopBuyView.h"
#include "game/screens/shop/ShopPages.h"

// Stays on the same page.
void CashShopView::refreshAfterReload() {
	openPage(pageInSight(*pages));
}

void CashShopView::openPage(int page) {
	const auto add = [this](Node& shelf, const CashShopItem& item) {
		auto& cell = Layout::create<CashShopPropCell>("Prefabs/cashShopPropCell", &shelf);
		cell.init(item);
		cell.buy.add({this, &CashShopView::toBuyItem});
	};
	start("pages",
		fillShopPages(pages, dots, "Prefabs/cashShopPage", DaoManager::cashShopItemDao->listItems(), add, page));
}

void CashShopView::showDot() {
	dots->changeBottomGridSprite(pageInSight(*pages));
}

void CashShopView::_autoRefreshWalletInfoController() {
	for (CashShopPropCell* cell : pages->node().getAllBelow<CashShopPropCell>()) cell->initPrice();
}

void CashShopView::toBuyItem(CashShopPropCell& cell) {
	if (auto* dialog = MainController::instance().popViewAs<CashShopBuyView>(VHConstanString::VIEW_CASH_SHOP_BUY))
		dialog->sell(cell.item);
}
