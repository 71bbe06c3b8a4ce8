#pragma once

#include "game/app/activities/ActivityCountdown.h"
#include "game/app/activities/ActivityTabView.h"
#include "game/data/activity/Activity.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/net/TypedResponse.h"

#include <optional>

// A page of an activity that runs for some time. The player's own steps of it exist from his first look at the page on.
class TimedActivityView : public ActivityTabView {
public:
	void initView(); // shows the page as soon as the server has opened the activity for the player
	void refreshAfterReload() override { initView(); }

	// Asks the server for what a step brings. `received` is called only if the player has got it.
	static void receiveReward(const UserActivityDetails& step, Handler<const VhDataChangeResponse&> received);

protected:
	void onStart() override;
	virtual void refreshView(); // badge, countdown and list
	virtual void refreshTable() = 0;

	std::optional<Activity> activity; // none if it was withdrawn

private:
	BIND(TimedActivityView, countdown)

	void opened(const VhDataChangeResponse& answer);

	Ref<ActivityCountdown> countdown;
};
