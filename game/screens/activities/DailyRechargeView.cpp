#include "game/screens/activities/DailyRechargeView.h"

#include "game/data/activity/UserActivityDetails4DailyDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/time/DateUtil.h"
#include "game/data/time/GameTime.h"

std::vector<UserActivityDetails> DailyRechargeView::steps() const {
	const engine::DateTime today = DateUtil::dayStart(GameTime::instance().currentTime());
	const auto bought =
		DaoManager::userActivityDetails4DailyDao->getDetails(activityId, DateUtil::halfTimeFormate(today));
	auto steps = DaoManager::userActivityDetailsDao->listAll4DailyType(activityId, today);
	for (UserActivityDetails& step : steps) step.currentProgress = bought ? bought->amount : 0;
	return steps;
}

int DailyRechargeCell::leftIconSubScript() const {
	const int place = int(node().index()); // from 0
	return place < 3 ? place + 1 : place;
}
