#include "game/screens/events/EventChat.h"

#include "game/data/event/EventDao.h"
#include "game/data/event/EventDetail4ChatDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/net/Net.h"

void EventChat::onStart() {
	bool left = true; // the speakers take turns
	for (const EventDetail4Chat& line : DaoManager::eventDetail4ChatDao->listByEventId(userEvent.eventId)) {
		const char* layout = left ? "Prefabs/eventChatCell_1" : "Prefabs/eventChatCell_2";
		Layout::create<EventChatCell>(layout, &table->node()).detail = line;
		left = !left;
	}
	table->arrange();
	receiveButton->setUsable(userEvent.status != UserEvent::STATUS_RECEIVED);

	constexpr std::size_t places = 3;
	const auto event = DaoManager::eventDao->getEventById(userEvent.eventId);
	if (!event) return;
	auto lines = DaoManager::rewardDetailDao->listByRewardId(event->rewardId);
	if (lines.size() > places) lines.resize(places);
	rewards->show(lines);
}

void EventChat::clickReceiveReward() {
	eventView->settle(Net::URL_EVENT_RECEIVE_REWARD, userEvent, "consortium.reward.success");
}

void EventChatCell::onStart() {
	chatLabel->setText(detail.localizedChat());
	if (const auto card = DaoManager::footballerCardDao->getById(detail.footballerId))
		head->show(card->id, card->qualityType);
}
