#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/data/shop/GrowthFund.h"
#include "game/net/Answer.h"
#include "game/net/TypedResponse.h"

// A step of the growth fund or of its presents for everybody.
class FundStepCell : public Component {
public:
	Handlers<FundStepCell&> receiveHandler;

protected:
	void _changeReceivedBtn(bool canReceive, bool received);

private:
	BIND(FundStepCell, receivedBtn, receivedBtnLabel, unfinishedSpriteObj)
	HANDLERS(FundStepCell, clickReceive)

	void clickReceive() { receiveHandler(*this); }

	Ref<Button> receivedBtn;
	Ref<Label> receivedBtnLabel;
	Ref<Node> unfinishedSpriteObj; // in the button's place until the step is reached
};

// What the two pages behind the growth fund's tab have in common: the fund as the server has it, and a list of steps.
class FundPageView : public ActivityTabView {
public:
	void initView() { start("initView", load()); }
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }
	virtual void refreshView() = 0;

	// Shows the server's message about a purchase or a collected reward, then reloads the page.
	Routine finish(Answer<VhDataChangeResponse> answer);
	void offerRecharge(const std::string& question);

	GrowthFund growthFund;
	Ref<Grid> table;

private:
	BIND(FundPageView, table, scrollView, fundRedPoint, welfareRedPoint, retry)
	HANDLERS(FundPageView, initView)

	Routine load();
	void _checkRedPoint();
	void _gotoRecharge();

	Ref<ScrollView> scrollView;
	Ref<Node> fundRedPoint;
	Ref<Node> welfareRedPoint;
	Ref<Node> retry; // in case there is no answer
};
