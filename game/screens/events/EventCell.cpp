#include "game/screens/events/EventCell.h"

#include "game/data/event/EventDao.h"
#include "game/data/time/GameTime.h"

void EventCell::onStart() {
	const auto event = DaoManager::eventDao->getEventById(userEvent.eventId);
	if (!event) return;
	nameLabel->setText(event->localizedName());
	iconSprite->setSprite("event_" + event->type);
	start("countDown", countDown());
}

Routine EventCell::countDown() {
	for (;;) {
		const auto left = std::int64_t(userEvent.expireDateTime - GameTime::instance().currentTime());
		if (userEvent.expireDateTime <= GameTime::instance().currentTime()) break;
		countdownLabel->setText(interfaceText("event.formate", left / 3600, left / 60 % 60, left % 60));
		co_await seconds(0.5);
	}
	countdownLabel->setText("");
	refreshHandler();
}
