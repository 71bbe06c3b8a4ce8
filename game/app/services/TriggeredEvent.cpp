#include "game/app/services/TriggeredEvent.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/EventTriggerScreen.h"
#include "game/net/responses/DataChange.h"

void showTriggeredEvent(const std::optional<DataChangeResponseData>& change) {
	if (!change || !change->add || !change->add->userEvents || change->add->userEvents->empty()) return;
	MainController& main = MainController::instance();
	if (auto* screen = main.popViewAs<EventTriggerScreen>(VHConstanString::VIEW_EVENT_TRIGGER_VIEW))
		screen->showEvent(change->add->userEvents->front());
}
