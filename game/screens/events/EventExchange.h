#pragma once

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/event/EventDetail4Exchange.h"
#include "game/screens/events/EventDetailView.h"

#include <cstdint>

// An offer to swap one thing for another.
class EventExchange : public EventDetailView {
protected:
	void onStart() override;

private:
	BIND(EventExchange, sourceRewardDetailCell, targetRewardDetailCell, sourceLeftAmount)
	HANDLERS(EventExchange, clickExchange)

	std::int64_t getSourcePropAmount() const; // how much of it the player has
	void clickExchange();

	EventDetail4Exchange detail;
	Ref<RewardDetailCell> sourceRewardDetailCell, targetRewardDetailCell;
	Ref<Label> sourceLeftAmount;
};
