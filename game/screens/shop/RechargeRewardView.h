#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PageView.h"
#include "game/screens/shop/RechargeRewardCell.h"
#include "game/screens/shop/VipProgress.h"

// The VIP levels, one a page, with the packs that they may buy.
class RechargeRewardView : public BaseView {
public:
	void refreshAfterReload() override { onStart(); }

protected:
	void onStart() override;

private:
	BIND(RechargeRewardView, vipProgress, pages, dots)
	HANDLERS(RechargeRewardView, clickRecharge, showDot)

	Routine fillPages();
	void showDot();
	void clickRecharge();
	void doBuyReward(RechargeRewardCell& page) { start("buy", buyReward(page)); }
	Routine buyReward(RechargeRewardCell& page);

	Ref<VipProgress> vipProgress;
	Ref<Grid> pages;
	Ref<PageView> dots;
};
