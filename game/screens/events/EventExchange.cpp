#include "game/screens/events/EventExchange.h"

#include "game/app/MainController.h"
#include "game/data/event/EventDetail4ExchangeDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/Purse.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/UserFootballerDao.h"

void EventExchange::onStart() {
	detail = DaoManager::eventDetail4ExchangeDao->loadByEventId(userEvent.eventId).value_or(EventDetail4Exchange());
	sourceRewardDetailCell->initCell(detail.sourceAmount, detail.sourceType, detail.sourceId);
	targetRewardDetailCell->initCell(detail.targetAmount, detail.targetType, detail.targetId);
	sourceLeftAmount->setText(std::to_string(getSourcePropAmount()));
}

std::int64_t EventExchange::getSourcePropAmount() const {
	if (const auto purse = purseOf(detail.sourceType)) return currentPlayer().*purse;
	if (detail.sourceType == RewardType::FOOTBALLER)
		return DaoManager::userFootballerDao->countByFootballerId(detail.sourceId);
	if (detail.sourceType != RewardType::PROP) return 0;
	const auto prop = DaoManager::userPropDao->getUserPropByPropId(detail.sourceId);
	return prop ? prop->count : 0;
}

void EventExchange::clickExchange() {
	MainController::instance().showConfirm(
		interfaceText("event.exchange.confirmTip", detail.sourceAmount, sourceRewardDetailCell->name(),
			detail.targetAmount, targetRewardDetailCell->name()),
		eventView->settling(userEvent, "spall.exchange.success"));
}
