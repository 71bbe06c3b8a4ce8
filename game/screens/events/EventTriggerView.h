#pragma once

#include "game/app/DialogView.h"
#include "game/app/roles/EventTriggerScreen.h"
#include "game/data/event/UserEvent.h"

// Announces the event that a match or a sweep has brought.
class EventTriggerView : public DialogView, public EventTriggerScreen {
public:
	void showEvent(const UserEvent& event) override { userEvent = event; }

protected:
	void onStart() override;

private:
	BIND(EventTriggerView, eventTipLabel, eventTypeSprite, eventTypeLabel, eventCountLabel)
	HANDLERS(EventTriggerView, clickGotoEventView)

	void clickGotoEventView();

	UserEvent userEvent;
	Ref<Label> eventTipLabel;
	Ref<Sprite> eventTypeSprite;
	Ref<Label> eventTypeLabel;
	Ref<Label> eventCountLabel; // how many matches it helps in
};
