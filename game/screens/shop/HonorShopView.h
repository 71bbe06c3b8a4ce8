#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/TabBar.h"
#include "game/screens/shop/HonorShopItemCells.h"

class PageView;

// The honour shop: fragments, props and footballers for honour won against other managers.
class HonorShopView : public BaseView {
public:
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BOUND(HonorShopView)

	void showTab(int tab) { openPage(tab, 0); }
	void openPage(int tab, int page);
	void showDot();
	Routine toBuyItem(HonorShopItem item);

	Ref<TabBar> tabs;
	Ref<Grid> pages;
	Ref<PageView> dots;
};
