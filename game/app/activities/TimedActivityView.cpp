#include "game/app/activities/TimedActivityView.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Net.h"

Routine TimedActivityView::open() {
	activity = DaoManager::activityDao->findById(activityId);
	const bool comesAgain = activity && activity->startDateTime > GameTime::instance().currentTime();
	if (comesAgain) activity.reset(); // this time it is over
	if (!DaoManager::userActivityRecordDao->hasActivityRecord(activityId)) {
		Answer<VhDataChangeResponse> opened(Net::URL_CHECK_ACTIVITY_OPEN, {{"activityId", std::to_string(activityId)}});
		co_await opened;
		retry->setActive(!opened->isAnswered());
		if (!opened->success) co_return countdown->show(activity); // which may say that the activity is over
	}
	refreshView();
}

void TimedActivityView::refreshView() {
	refreshBadge();
	countdown->show(activity);
	refreshTable();
}

Answer<VhDataChangeResponse> TimedActivityView::receiveReward(const UserActivityDetails& step) {
	return Answer<VhDataChangeResponse>(Net::URL_RECEIVE_ACTIVITY_REWARD,
		{{"userActivityDetailsId", std::to_string(step.id)}, {"activityId", std::to_string(step.activityId)}});
}
