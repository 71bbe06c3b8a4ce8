#pragma once

struct UserEvent;

// "eventTriggerView": a match or a sweep has triggered an event.
class EventTriggerScreen {
public:
	virtual ~EventTriggerScreen() = default;
	virtual void showEvent(const UserEvent& event) = 0;
};
