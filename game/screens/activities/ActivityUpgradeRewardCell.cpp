#include "game/screens/activities/ActivityUpgradeView.h"

#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/database/DaoManager.h"

void ActivityUpgradeView::refreshTable() {
	resetGrid(*uiGrid);
	for (const UserActivityDetails& step : DaoManager::userActivityDetailsDao->listAllByActivity(activityId)) {
		auto& cell = Layout::create<ActivityUpgradeRewardCell>("Prefabs/activityUpgradeRewardCell", &uiGrid->node());
		cell.init(step);
		cell.receiveRewardHandler.add({this, &ActivityTabView::refreshBadge});
	}
	uiGrid->arrange();
	scrollView->springTo({scrollView->node().position().x, scrollViewInitHeight}, 100);
}

void ActivityUpgradeRewardCell::init(const UserActivityDetails& details) {
	ActivityRewardCell::init(details);
	levelLabel->setText(std::to_string(details.target));
}
