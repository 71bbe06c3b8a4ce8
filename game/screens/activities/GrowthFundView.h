#pragma once

#include "game/data/shop/UserGrowthFundDetail.h"
#include "game/screens/activities/FundPageView.h"

#include <cstdint>

// The growth fund: bought once for cash, it pays cash at milestones of the team.
class GrowthFundView : public FundPageView {
protected:
	void refreshView() override;

private:
	BIND(GrowthFundView, buyCountLabel, priceLabel, notBuyVipLabel, buyedReceivedCashLabel, buyedUnreceivedCashLabel,
		notBuyObj, buyedObj)
	HANDLERS(GrowthFundView, buyFund, clickWelfare)

	void buyFund();
	void clickWelfare() { activityView->showWelfare(); }
	void _doReceive(FundStepCell& cell);

	std::int32_t canBuyVipLevel = 0; // the lowest that may buy the fund
	Ref<Label> buyCountLabel;
	Ref<Label> priceLabel;
	Ref<Label> notBuyVipLabel;
	Ref<Label> buyedReceivedCashLabel;
	Ref<Label> buyedUnreceivedCashLabel;
	Ref<Node> notBuyObj; // shown before the purchase
	Ref<Node> buyedObj;  // and after it
};

// A milestone, and the cash that it brings.
class GrowthFundCell : public FundStepCell {
public:
	void init(const UserGrowthFundDetail& step);

	UserGrowthFundDetail userDetail;

private:
	BIND(GrowthFundCell, levelLabel, descLabel, cashLabel)

	Ref<Label> levelLabel;
	Ref<Label> descLabel;
	Ref<Label> cashLabel;
};
