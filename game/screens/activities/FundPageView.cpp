#include "game/screens/activities/FundPageView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/RedPointUtil.h"
#include "game/data/shop/GrowthFundDao.h"
#include "game/net/Net.h"
#include "game/net/responses/Rewards.h"

void FundStepCell::_changeReceivedBtn(bool canReceive, bool received) {
	receivedBtn->node().setActive(canReceive || received);
	receivedBtn->setUsable(canReceive);
	receivedBtnLabel->setText(interfaceText(received ? "common.alreadyReceived" : "common.receive"));
	unfinishedSpriteObj->setActive(!canReceive && !received);
}

Routine FundPageView::load() {
	Answer<GrowthFundHomeResponse> home(Net::URL_GROWTH_FUND_HOME);
	co_await home;
	const bool isAnswered = home->success && home->data.growthFund;
	retry->setActive(!isAnswered);
	if (!isAnswered) co_return;
	growthFund = *home->data.growthFund;
	DaoManager::growthFundDao->update(growthFund);
	_checkRedPoint();
	resetGrid(*table);
	refreshView();
	table->arrange();
	scrollView->resetPosition();
}

void FundPageView::_checkRedPoint() {
	refreshBadge();
	fundRedPoint->setActive(RedPointUtil::showGrowthFundRedPoint());
	welfareRedPoint->setActive(RedPointUtil::showWelfareRedPoint());
}

Routine FundPageView::finish(Answer<VhDataChangeResponse> answer) {
	co_await answer;
	if (!answer->success) co_return;
	MainController::instance().showToastMessage(answer->message);
	initView();
}

void FundPageView::offerRecharge(const std::string& question) {
	MainController::instance().showConfirm(question, interfaceText("common.confirm"), interfaceText("common.cancel"),
		{this, &FundPageView::_gotoRecharge});
}

void FundPageView::_gotoRecharge() {
	MainController::instance().popView(VHConstanString::VIEW_RECHARGE, {this, &FundPageView::initView});
}
