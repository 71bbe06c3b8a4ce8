#include "host/RandomEvents.h"

#include "engine/core/Random.h"
#include "game/data/event/EventDao.h"
#include "game/data/event/EventDetail4Buff.h"
#include "game/data/event/EventDetail4TaskDao.h"
#include "game/data/event/UserEventDao.h"
#include "game/data/player/UserBuff.h"
#include "host/Calendar.h"
#include "host/Mail.h"
#include "host/progress/Deed.h"
#include "host/progress/Tally.h"

using engine::DateTime;
using engine::Random;

namespace {

constexpr int matchesToAnEvent = 12;
constexpr double daysOfAnEvent = 1;

// Good moods help in as many matches as the event has uses, while it lasts.
void addBuff(Player& player, const UserEvent& event) {
	const auto detail = BaseDao::getCachObjectWithoutValidate<EventDetail4Buff>(
		"select * from EventDetail4Buff where eventId = ?", event.eventId);
	if (!detail) return;
	UserBuff buff;
	buff.id = player.newId();
	buff.type = detail->type;
	buff.source = UserBuff::SOURCE_EVENT;
	buff.effect = double(Random::current().integer(detail->effectMin, detail->effectMax)) / 100;
	buff.buffCount = event.targetCount;
	buff.endDateTime = event.expireDateTime;
	buff.linkId = event.id;
	player.add(buff);
}

// Clears away what has expired or been settled.
const Midnight clearUp([](Player& player) {
	for (const UserEvent& event : BaseDao::queryCachObjectWithoutValidate<UserEvent>(
			 "select * from UserEvent where expireDateTime <= ? or status not in ('CREATED', 'FINISHED')",
			 DateTime::now())) {
		const auto kind = DaoManager::eventDao->getEventById(event.eventId);
		if (kind && event.type == Event::TYPE_TASK && event.isFinished())
			sendUncollected(player, "A favour", kind->rewardId);
		player.remove(event);
	}
	for (const UserBuff& buff : BaseDao::queryCachObjectWithoutValidate<UserBuff>(
			 "select * from UserBuff where endDateTime <= ?", DateTime::now()))
		player.remove(buff);
});

// Finishes those that an earlier version of the host has begun.
const SigningIn finishTalks([](Player& player) {
	for (UserEvent& talk : BaseDao::queryCachObjectWithoutValidate<UserEvent>(
			 "select * from UserEvent where status = 'CREATED' and type = 'CHAT'")) {
		talk.status = UserEvent::STATUS_FINISHED;
		player.update(talk);
	}
});

const ClockPutBack moveEvents([](Player& player, double seconds) {
	for (UserEvent& event : DaoManager::userEventDao->rows()) {
		event.expireDateTime = event.expireDateTime - seconds;
		player.update(event);
	}
	for (UserBuff& buff : BaseDao::queryCachObjectWithoutValidate<UserBuff>("select * from UserBuff")) {
		if (buff.endDateTime) buff.endDateTime = *buff.endDateTime - seconds;
		player.update(buff);
	}
});

// Counts towards the favours that somebody has asked for.
const Tally favours([](Player& player, const Step& step) {
	for (UserEvent& event : BaseDao::queryCachObjectWithoutValidate<UserEvent>(
			 "select * from UserEvent where status = 'CREATED' and expireDateTime > ? and eventId in "
			 "(select eventId from EventDetail4Task where type = ?)",
			 DateTime::now(), step.type)) {
		if (!step.advance(event.currentCount)) continue;
		if (step.completes(event.currentCount, event.targetCount)) event.status = UserEvent::STATUS_FINISHED;
		player.update(event);
	}
});

// Nobody asks for something that is still closed to the team.
bool isPossible(const Event& event, const Player& player) {
	const auto favour = DaoManager::eventDetail4TaskDao->loadByEventId(event.id);
	const Deed asked = favour ? Deed(favour->type) : Deed();
	if (asked == Deed::AnyTraining) return player.user.level >= player.gameData().trainActiveLevel;
	if (asked == Deed::RankingMatchWon) return player.user.level >= player.gameData().rankActiveLevel;
	return true;
}

} // namespace

void meetEvent(Player& player) {
	if (player.user.level < player.gameData().eventActiveLevel) return;
	if (Random::current().integer(1, matchesToAnEvent) > 1) return;
	// Each event only once at a time. Those of type FOOTBALLER have no page.
	auto events = BaseDao::queryCachObjectWithoutValidate<Event>(
		"select * from Event where type <> 'FOOTBALLER' and id not in (select eventId from UserEvent) order by id");
	std::erase_if(events, [&](const Event& event) { return !isPossible(event, player); });
	if (events.empty()) return;
	const Event& drawn = events[Random::current().index(events.size())];
	UserEvent event;
	event.id = player.newId();
	event.eventId = drawn.id;
	event.type = drawn.type;
	// Somebody who only talks asks for nothing, so the present can be collected at once.
	event.status = drawn.type == Event::TYPE_CHAT ? UserEvent::STATUS_FINISHED : UserEvent::STATUS_CREATE;
	event.targetCount = drawn.target;
	event.expireDateTime = DateTime::now().addDays(daysOfAnEvent);
	player.add(event);
	if (event.type == Event::TYPE_BUFF) addBuff(player, event);
}

void useMood(Player& player, const UserBuff& buff) {
	auto event = DaoManager::userEventDao->getById(buff.linkId);
	if (!event) return;
	event->currentCount = buff.useCount;
	if (event->currentCount >= event->targetCount) event->status = UserEvent::STATUS_EXPIRED;
	player.update(*event);
}
