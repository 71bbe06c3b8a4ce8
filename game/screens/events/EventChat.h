#pragma once

#include "game/app/rewards/RewardRow.h"
#include "game/app/widgets/FootballerHead.h"
#include "game/data/event/EventDetail4Chat.h"
#include "game/screens/events/EventDetailView.h"

// Footballers talk, and listening is rewarded.
class EventChat : public EventDetailView {
protected:
	void onStart() override;

private:
	BIND(EventChat, table, rewards, receiveButton)
	HANDLERS(EventChat, clickReceiveReward)

	void clickReceiveReward();

	Ref<Grid> table;
	Ref<RewardRow> rewards;
	Ref<Button> receiveButton;
};

// What one of them says.
class EventChatCell : public Component {
public:
	EventDetail4Chat detail;

protected:
	void onStart() override;

private:
	BIND(EventChatCell, head, chatLabel)

	Ref<FootballerHead> head;
	Ref<Label> chatLabel;
};
