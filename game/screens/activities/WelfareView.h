#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/shop/UserWelfare.h"
#include "game/data/shop/WelfareConfig.h"
#include "game/screens/activities/FundPageView.h"

#include <vector>

// Presents for everybody, which open as more managers buy the growth fund.
class WelfareView : public FundPageView {
protected:
	void refreshView() override;

private:
	BIND(WelfareView, counts, buyBtn, buyBtnLabel)
	HANDLERS(WelfareView, gotoGrowthFund)

	void gotoGrowthFund() { activityView->showGrowthFund(); }
	void _initBuyButton();
	void _initCounts();
	void _doReceive(FundStepCell& cell);

	std::vector<Ref<Sprite>> counts; // the four digits of the number of buyers
	Ref<Button> buyBtn;
	Ref<Label> buyBtnLabel;
};

// A present, and how many buyers it takes. Some also need a VIP level.
class WelfareCell : public FundStepCell {
public:
	void init(const UserWelfare& present);

	UserWelfare userWelfare;
	WelfareConfig welfareConfig;

private:
	BIND(WelfareCell, descLabel, rewardCell, vipLimitLabel, vipLimitObj)

	Ref<Label> descLabel;
	Ref<RewardDetailCell> rewardCell;
	Ref<Label> vipLimitLabel;
	Ref<Node> vipLimitObj;
};
