#pragma once

#include "game/app/BaseView.h"
#include "game/app/activities/ActivityTabCell.h"
#include "game/app/roles/ActivityHub.h"

#include <cstdint>

// A page of the activity hub, which is shown over the hub but leaves its tabs free. The hub fills in the three members
// right after it has opened the page.
class ActivityTabView : public BaseView {
public:
	Ref<ActivityHub> activityView;
	std::int64_t activityId = 0;      // that of a fixed tab is 0 or less
	Ref<ActivityTabCell> tabIconCell; // none if the page has no tab

	void refreshBadge() { // of its tab, after something was received
		if (tabIconCell) tabIconCell->initView();
	}

protected:
	void answerBackKey() override { // closing a page must not leave the hub empty
		if (activityView)
			activityView->_clickClose();
		else
			_clickClose();
	}

private:
	COMPONENT(ActivityTabView)
};
