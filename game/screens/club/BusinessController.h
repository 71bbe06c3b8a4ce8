#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/Price.h"

// The club's business: coins raise its level, on which everything depends that sponsors, fans and auctions bring.
class BusinessController : public BaseView {
public:
	void refreshAfterReload() override { initView(); }
	void _autoRefreshWalletInfoController() override { initView(); } // a favour to a sponsor may be done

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
