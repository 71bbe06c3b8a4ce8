#pragma once

#include "game/app/rewards/RewardRow.h"
#include "game/app/widgets/ValueBar.h"
#include "game/data/event/Event.h"
#include "game/data/event/EventDetail4Task.h"
#include "game/screens/events/EventDetailView.h"

// Somebody asks for a favour, and returns it.
class EventTask : public EventDetailView {
protected:
	void onStart() override;

private:
	BIND(EventTask, rewardTable, taskDesc, taskSlider, forwardBtn, receiveBtn)
	HANDLERS(EventTask, clickForward, clickReceive)

	void clickForward();
	void clickReceive();

	Event evt;
	EventDetail4Task detail;
	Ref<RewardRow> rewardTable;
	Ref<Label> taskDesc;
	Ref<ValueBar> taskSlider;
	Ref<Button> forwardBtn; // leads to where it can be done
	Ref<Button> receiveBtn;
};
