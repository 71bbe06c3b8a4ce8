#include "game/app/activities/ActivityStepsView.h"

#include "game/app/activities/ActivityRewardCell.h"
#include "game/data/activity/UserActivityDetailsDao.h"

void ActivityStepsView::onStart() {
	scrollViewInitHeight = scrollView->node().position().y;
	TimedActivityView::onStart();
}

std::vector<UserActivityDetails> ActivityStepsView::steps() const {
	return DaoManager::userActivityDetailsDao->listAllByActivity(activityId);
}

void ActivityStepsView::refreshTable() {
	resetGrid(*uiGrid);
	for (const UserActivityDetails& step : steps()) {
		auto& row = Layout::create<ActivityRewardCell>(cell, &uiGrid->node());
		row.init(step);
		row.receiveRewardHandler.add({this, &ActivityTabView::refreshBadge});
	}
	uiGrid->arrange();
	scrollView->springTo({scrollView->node().position().x, scrollViewInitHeight}, 100);
}
