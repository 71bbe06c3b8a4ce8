#pragma once

#include "game/app/activities/TimedActivityView.h"

#include <string>
#include <vector>

// A page that lists the steps of its activity. Its layout names the layout of a cell, whose class derives from
// ActivityRewardCell and tells what a step asks for.
//
//	<node class="ActivityStepsView" cell="Prefabs/activityRankRewardCell">
class ActivityStepsView : public TimedActivityView {
protected:
	void onStart() override;
	void refreshTable() override;
	virtual std::vector<UserActivityDetails> steps() const; // unreceived ones first

private:
	BIND(ActivityStepsView, cell, uiGrid, scrollView)

	std::string cell;
	Ref<Grid> uiGrid;
	Ref<ScrollView> scrollView;
	float scrollViewInitHeight = 0; // where the list stands in the layout
};
