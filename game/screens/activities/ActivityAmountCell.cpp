#include "game/screens/activities/ActivityAmountCell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/activities/TimedActivityView.h"
#include "game/data/activity/UserActivityDetailsDao.h"

#include <algorithm>

void ActivityAmountCell::init(const UserActivityDetails& details) {
	ActivityRewardCell::init(details);
	leftIcon->setSprite(icons + std::to_string(leftIconSubScript()));
	targetLabel->setText(interfaceText(condition, details.target));
	progressBar->show(std::min(details.currentProgress, details.target), details.target);
}

int ActivityAmountCell::leftIconSubScript() const {
	int number = 1;
	for (const auto& step : DaoManager::userActivityDetailsDao->listTop2ByActivity(userActivityDetails.activityId)) {
		if (step.id == userActivityDetails.id) return number;
		++number;
	}
	return 3;
}

void ActivityTotalRechargeCell::initButton() {
	userActivityDetails.finished ? ActivityRewardCell::initButton() : showWay("common.toRecharge");
}

void ActivityTotalRechargeCell::clickUnfinished() {
	MainController::instance().popView(
		VHConstanString::VIEW_RECHARGE, {node().getAbove<TimedActivityView>(), &TimedActivityView::initView});
}

void ActivityTotalConsumeCell::showReceived(const VhDataChangeResponse& answer) {
	MainController::instance().showToastMessage(answer.message);
}
