#pragma once

#include "game/app/Toolkit.h"
#include "game/data/event/UserEvent.h"
#include "game/screens/events/EventView.h"

// What an event is about. Each kind has a class and a layout of its own, "Prefabs/event" + kind; the list fills both
// members in before the page is first shown.
class EventDetailView : public Component {
public:
	Ref<EventView> eventView;
	UserEvent userEvent;

private:
	COMPONENT(EventDetailView)
};
