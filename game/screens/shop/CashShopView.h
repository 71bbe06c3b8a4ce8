#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PageView.h"
#include "game/screens/shop/CashShopPropCell.h"

// Sells props and footballers for cash or coins, six to a page.
class CashShopView : public BaseView {
public:
	void toBuyItem(CashShopPropCell& cell);
	void refreshAfterReload() override;
	void _autoRefreshWalletInfoController() override; // a purchase may have raised the price

protected:
	void onStart() override { openPage(0); }

private:
	BIND(CashShopView, pages, dots)
	HANDLERS(CashShopView, showDot)

	void openPage(int page);
	void showDot();

	Ref<Grid> pages;
	Ref<PageView> dots;
};
