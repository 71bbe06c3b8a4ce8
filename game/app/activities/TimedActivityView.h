#pragma once

#include "game/app/activities/ActivityCountdown.h"
#include "game/app/activities/ActivityTabView.h"
#include "game/data/activity/Activity.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/net/Answer.h"
#include "game/net/TypedResponse.h"

#include <optional>

// A page of an activity that runs for some time. The player's own steps exist from the first look at it on.
class TimedActivityView : public ActivityTabView {
public:
	void initView() { start("initView", open()); }
	void refreshAfterReload() override { initView(); }

	// Asks the server for what a step brings.
	static Answer<VhDataChangeResponse> receiveReward(const UserActivityDetails& step);

protected:
	void onStart() override { initView(); }
	virtual void refreshView(); // badge, countdown and list
	virtual void refreshTable() = 0;

	std::optional<Activity> activity; // none if it was withdrawn or is over

private:
	BIND(TimedActivityView, countdown, retry)
	HANDLERS(TimedActivityView, initView)

	Routine open(); // shows the page as soon as the server has opened the activity for the player

	Ref<ActivityCountdown> countdown;
	Ref<Node> retry; // in case there is no answer
};
