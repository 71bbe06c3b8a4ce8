#include "game/screens/events/EventBuy.h"

#include "game/app/MainController.h"
#include "game/app/overlays/ConfirmBaseView.h"
#include "game/data/event/EventDetail4BuyDao.h"

void EventBuy::onStart() {
	detail = DaoManager::eventDetail4BuyDao->loadByEventId(userEvent.eventId).value_or(EventDetail4Buy());
	rewardDetailCell->initCell(detail.amount, detail.type, detail.linkId);
	oldPrice->setText(std::to_string(detail.oldPrice));
	newPrice->setText(std::to_string(detail.newPrice));
}

void EventBuy::clickBuy() {
	const std::string price = ConfirmBaseView::cashSprite + std::to_string(detail.newPrice);
	MainController::instance().showConfirm(interfaceText("activity.buy.equip.confirm", price, rewardDetailCell->name()),
		eventView->settling(userEvent, "buy.success"));
}
