#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PageView.h"
#include "game/screens/shop/RechargeRewardCell.h"
#include "game/screens/shop/VipProgress.h"

// The VIP levels, one to a page, each with the pack that it can buy.
class RechargeRewardView : public BaseView {
public:
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(RechargeRewardView, vipProgress, pages, dots)
	HANDLERS(RechargeRewardView, clickRecharge, showDot)

	void openOn(std::int32_t vipLevel);
	Routine fillPages(std::int32_t opened);
	void showDot();
	void clickRecharge();
	void doBuyReward(RechargeRewardCell& page) { start("buy", buyReward(page)); }
	Routine buyReward(RechargeRewardCell& page);

	Ref<VipProgress> vipProgress;
	Ref<Grid> pages;
	Ref<PageView> dots;
};
