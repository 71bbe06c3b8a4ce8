// Random events: their offers and rewards. How they come about is in host/RandomEvents.h.

#include "engine/core/DateTime.h"
#include "game/data/event/EventDao.h"
#include "game/data/event/EventDetail4BuyDao.h"
#include "game/data/event/EventDetail4ExchangeDao.h"
#include "game/data/event/UserEventDao.h"
#include "game/data/rules/Purse.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"

namespace {

UserEvent currentEvent(const Form& form) {
	const auto event = DaoManager::userEventDao->getById(form.number("userEventId"));
	demand(event && event->expireDateTime > engine::DateTime::now(), "That is over.");
	demand(event->status == UserEvent::STATUS_CREATE || event->isFinished(), "You have had that already.");
	return *event;
}

VhDataChangeResponse close(Player& player, UserEvent& event) {
	event.status = UserEvent::STATUS_RECEIVED;
	player.update(event);
	return changed(player);
}

void give(Player& player, std::int32_t amount, const std::string& type, std::int64_t linkId) {
	RewardDetail item;
	item.amount = amount;
	item.type = type;
	item.linkId = linkId;
	if (!grant(player, {item}).userFootballers.empty()) demandRoom(player, 0);
}

// Takes only those whom the team can do without, the weakest first.
void takeFootballers(Player& player, std::int64_t cardId, std::int32_t amount) {
	const auto spare = BaseDao::queryCachObjectWithoutValidate<UserFootballer>(
		"select * from UserFootballer where footballerCardId = ? and status = 'NORMAL' and lockStatus = 0 "
		"order by level, id limit ?",
		cardId, amount);
	demand(std::int32_t(spare.size()) == amount, "You don't have enough of that.");
	for (const UserFootballer& footballer : spare) dismiss(player, footballer);
}

void take(Player& player, const EventDetail4Exchange& swap) {
	if (swap.sourceType == RewardType::CASH_COIN) return player.payCash(swap.sourceAmount);
	if (swap.sourceType == RewardType::COIN) return player.payCoins(swap.sourceAmount);
	if (swap.sourceType == RewardType::PROP) return addProp(player, swap.sourceId, -swap.sourceAmount);
	if (swap.sourceType == RewardType::FOOTBALLER) return takeFootballers(player, swap.sourceId, swap.sourceAmount);
	const auto purse = purseOf(swap.sourceType);
	demand(purse && player.user.*purse >= swap.sourceAmount, "You don't have enough of that.");
	player.user.*purse -= swap.sourceAmount;
}

VhDataChangeResponse finishEvent(Player& player, const Form& form) {
	UserEvent event = currentEvent(form);
	if (event.type == Event::TYPE_BUY) {
		const auto offer = DaoManager::eventDetail4BuyDao->loadByEventId(event.eventId).value();
		player.payCash(offer.newPrice);
		give(player, offer.amount, offer.type, offer.linkId);
	} else {
		demand(event.type == Event::TYPE_EXCHANGE, "There is nothing to buy.");
		const auto swap = DaoManager::eventDetail4ExchangeDao->loadByEventId(event.eventId).value();
		take(player, swap);
		give(player, swap.targetAmount, swap.targetType, swap.targetId);
	}
	return close(player, event);
}
ROUTE("/event/finishEvent.html", finishEvent)

VhDataChangeResponse receiveReward(Player& player, const Form& form) {
	UserEvent event = currentEvent(form);
	demand(event.isFinished(), "You haven't got that far yet.");
	grantWithRoom(player, DaoManager::eventDao->getEventById(event.eventId).value().rewardId);
	return close(player, event);
}
ROUTE("/event/receiveReward.html", receiveReward)

} // namespace
