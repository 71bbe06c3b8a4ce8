#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/screens/events/EventCell.h"

#include <cstdint>
#include <string>
#include <vector>

// The hub's page of random events: those under way, and beside them what the chosen one is about.
class EventView : public ActivityTabView {
public:
	void initView(); // reloads everything
	void refreshAfterReload() override { initView(); }

	// Asks the server to settle an event, and thanks the player with a text or with the rewards.
	void settle(const std::string& url, const UserEvent& event, const std::string& thanks, std::int64_t rewardId = 0) {
		start(askToSettle(url, event.id, thanks, rewardId));
	}
	// What a "yes" does, even if the page that asked has been rebuilt meanwhile.
	Handler<> settling(const UserEvent& event, const std::string& thanks);

protected:
	void onStart() override { initView(); }

private:
	BIND(EventView, table, contentView, emptyObject)

	Routine refreshView();
	void clickEvent(EventCell& cell);
	Routine doRefreshContent();
	Routine askToSettle(std::string url, std::int64_t userEventId, std::string thanks, std::int64_t rewardId);

	Ref<Grid> table;
	Ref<Node> contentView;
	Ref<Node> emptyObject;
	std::vector<Ref<EventCell>> cells;
	Ref<EventCell> currentCell;
	std::int64_t currentEvent = 0; // the chosen one, which stays so while it is listed
};
