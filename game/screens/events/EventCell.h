#pragma once

#include "game/app/Toolkit.h"
#include "game/data/event/UserEvent.h"

// An event in the list, and how long it stays.
class EventCell : public Component {
public:
	UserEvent userEvent;
	Handlers<EventCell&> clickHandler;
	Handlers<> refreshHandler; // raised when its time is up

	void changeSelected(bool selected) { bgSprite->setSprite(selected ? "cell_selected" : "cell_bg"); }

protected:
	void onStart() override;

private:
	BIND(EventCell, bgSprite, iconSprite, nameLabel, countdownLabel)
	HANDLERS(EventCell, clickEvent)

	void clickEvent() { clickHandler(*this); }
	Routine countDown();

	Ref<Sprite> bgSprite, iconSprite;
	Ref<Label> nameLabel, countdownLabel;
};
