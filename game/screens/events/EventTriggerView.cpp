#include "game/screens/events/EventTriggerView.h"

#include "game/app/VHConstanString.h"
#include "game/app/services/ForwardUtil.h"
#include "game/app/services/MusicManager.h"
#include "game/data/event/EventDao.h"
#include "game/data/event/MainEventDao.h"

void EventTriggerView::onStart() {
	eventCountLabel->setText(std::to_string(userEvent.targetCount));
	eventCountLabel->setActive(userEvent.type == Event::TYPE_BUFF);
	const auto kind = DaoManager::mainEventDao->getMainEventByType(userEvent.type);
	const auto event = DaoManager::eventDao->getEventById(userEvent.eventId);
	if (!kind || !event) return;
	eventTipLabel->setText(kind->localizedTip());
	eventTypeSprite->setSprite("event_" + userEvent.type);
	eventTypeLabel->setText(event->localizedName());
}

void EventTriggerView::clickGotoEventView() {
	ForwardUtil::forward(VHConstanString::VIEW_ACTIVITY_EVENT);
	MusicManager::Instance().initDefaultBGM(); // the result of a match has stopped the music
}
