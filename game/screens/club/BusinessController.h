#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/Price.h"

// The club's business: coins raise its level, which decides what sponsors, fans and auctions bring.
class BusinessController : public BaseView {
public:
	void refreshAfterReload() override { initView(); }
	void _autoRefreshWalletInfoController() override { initView(); } // a sponsor's task may be complete

protected:
	void onStart() override { initView(); }

private:
	BIND(BusinessController, levelLabel, upgradeCost, upgradeButton, consortiumBadge, auctionBadge)
	HANDLERS(BusinessController, clickConsortium, clickFans, clickAuction, upgradeBusiness)

	void initView();
	void showPrice(); // of the next level
	void clickConsortium();
	void clickFans();
	void clickAuction();
	Routine upgradeBusiness();

	Ref<Label> levelLabel;
	Ref<Price> upgradeCost;
	Ref<Button> upgradeButton;
	Ref<Node> consortiumBadge, auctionBadge;
};
