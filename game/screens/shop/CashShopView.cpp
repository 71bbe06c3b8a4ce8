#include "game/screens/shop/CashShopView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/database/DaoManager.h"
#include "game/data/shop/CashShopItemDao.h"
#include "game/screens/shop/CashShopBuyView.h"
#include "game/screens/shop/ShopPages.h"

// One page a frame.
Routine CashShopView::fillPages() {
	const auto items = DaoManager::cashShopItemDao->listItems();
	pages->node().destroyChildren();
	dots->init(int((items.size() + PAGE_CELL_COUNT - 1) / PAGE_CELL_COUNT), 1);
	Grid* page = nullptr;
	for (std::size_t i = 0; i < items.size(); ++i) {
		if (i % PAGE_CELL_COUNT == 0) {
			co_await nextFrame();
			page = &Layout::create<Grid>("Prefabs/cashShopPage", &pages->node());
			pages->arrange();
		}
		auto& cell = Layout::create<CashShopPropCell>("Prefabs/cashShopPropCell", &page->node());
		cell.init(items[i]);
		cell.buy.add({this, &CashShopView::toBuyItem});
	}
}

void CashShopView::showDot() {
	dots->changeBottomGridSprite(pageInSight(*pages));
}

void CashShopView::toBuyItem(CashShopPropCell& cell) {
	if (auto* dialog = MainController::instance().popViewAs<CashShopBuyView>(VHConstanString::VIEW_CASH_SHOP_BUY))
		dialog->sell(cell);
}
