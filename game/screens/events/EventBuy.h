#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/event/EventDetail4Buy.h"
#include "game/screens/events/EventDetailView.h"

// An offer for less cash than usual.
class EventBuy : public EventDetailView {
protected:
	void onStart() override;

private:
	BIND(EventBuy, rewardDetailCell, oldPrice, newPrice)
	HANDLERS(EventBuy, clickBuy)

	void clickBuy();

	EventDetail4Buy detail;
	Ref<RewardDetailCell> rewardDetailCell;
	Ref<Label> oldPrice, newPrice;
};
