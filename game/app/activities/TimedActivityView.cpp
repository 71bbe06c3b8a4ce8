#include "game/app/activities/TimedActivityView.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/database/DaoManager.h"
#include "game/net/Net.h"
#include "game/net/RequestController.h"
#include "game/net/VHHttpRequest.h"

void TimedActivityView::onStart() {
	activity = DaoManager::activityDao->findById(activityId);
	initView();
}

void TimedActivityView::initView() {
	if (DaoManager::userActivityRecordDao->hasActivityRecord(activityId)) return refreshView();
	VHHttpRequest<VhDataChangeResponse>(Net::URL_CHECK_ACTIVITY_OPEN, {{"activityId", std::to_string(activityId)}},
		true, {this, &TimedActivityView::opened})
		.send();
}

void TimedActivityView::opened(const VhDataChangeResponse& answer) {
	if (answer.success) refreshView();
}

void TimedActivityView::refreshView() {
	refreshBadge();
	countdown->show(activity);
	refreshTable();
}

void TimedActivityView::receiveReward(const UserActivityDetails& step, Handler<const VhDataChangeResponse&> received) {
	VHHttpRequest<VhDataChangeResponse>(Net::URL_RECEIVE_ACTIVITY_REWARD,
		{{"userActivityDetailsId", std::to_string(step.id)}, {"activityId", std::to_string(step.activityId)}}, true,
		{&RequestController::current().component(), "receive an activity's reward",
			[received](const VhDataChangeResponse& answer) {
				if (answer.success) received(answer);
			}})
		.send();
}
