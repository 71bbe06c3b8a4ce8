#include "game/screens/events/EventTask.h"

#include "game/app/MainController.h"
#include "game/app/services/ForwardUtil.h"
#include "game/data/event/EventDao.h"
#include "game/data/event/EventDetail4TaskDao.h"
#include "game/net/Net.h"

void EventTask::onStart() {
	evt = DaoManager::eventDao->getEventById(userEvent.eventId).value_or(Event());
	detail = DaoManager::eventDetail4TaskDao->loadByEventId(userEvent.eventId).value_or(EventDetail4Task());
	taskDesc->setText(detail.localizedDesc());
	taskSlider->show(userEvent.currentCount, userEvent.targetCount);
	rewardTable->show(evt.rewardId);
	forwardBtn->setActive(!userEvent.isFinished() && detail.canForward());
	receiveBtn->setActive(userEvent.isFinished());
}

void EventTask::clickForward() {
	const std::string destination = detail.viewName; // a copy, since this page closes
	if (!MainController::instance().mayOpen(destination)) return;
	eventView->_clickHome();
	ForwardUtil::forward(destination);
}

void EventTask::clickReceive() {
	eventView->settle(Net::URL_EVENT_RECEIVE_REWARD, userEvent, "", evt.rewardId);
}
