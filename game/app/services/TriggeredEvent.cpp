#include "game/app/services/TriggeredEvent.h"

#include "engine/storage/Preferences.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/EventTriggerScreen.h"
#include "game/data/event/UserEventDao.h"
#include "game/data/player/CurrentPlayer.h"

#include <algorithm>

using engine::Preferences;

namespace {

// The preference that holds the newest one that this player was told of.
std::string told() {
	return "toldEvent" + std::to_string(currentPlayer().id);
}

// The oldest first.
std::vector<UserEvent> untold() {
	std::vector<UserEvent> events = DaoManager::userEventDao->listAll();
	std::erase_if(events, [last = Preferences::getInt(told())](const UserEvent& event) { return event.id <= last; });
	std::ranges::sort(events, {}, &UserEvent::id);
	return events;
}

// Whether nothing else is being announced or asked, and the player is at their club.
bool hasRoom() {
	const MainController& main = MainController::instance();
	const BaseView* screen = main.currentView();
	return screen && !main.currentViewAs<NoRefreshView>() && !screen->_isPopView && screen->canShowScrollMessage() &&
		!main.isVeiled() && !main.isAnythingToAnswer() &&
		!(main.tutorialController && main.tutorialController->holdsScreen());
}

Routine showSoon() {
	constexpr int pause = 15; // frames in which a screen may still open others
	for (int calm = 0; calm < pause; calm = hasRoom() ? calm + 1 : 0) co_await nextFrame();
	showTriggeredEvent();
}

} // namespace

bool isEventUntold() {
	return !untold().empty();
}

void showTriggeredEvent() {
	const std::vector<UserEvent> events = untold();
	if (events.empty()) return;
	noteEventsSeen();
	if (auto* screen =
			MainController::instance().popViewAs<EventTriggerScreen>(VHConstanString::VIEW_EVENT_TRIGGER_VIEW))
		screen->showEvent(events.front());
}

void noteEventsSeen() {
	if (const std::vector<UserEvent> events = untold(); !events.empty()) Preferences::setInt(told(), events.back().id);
}

void showTriggeredEventSoon() {
	if (isEventUntold()) MainController::instance().start("event", showSoon());
}
