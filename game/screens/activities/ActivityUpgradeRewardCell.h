#pragma once

#include "game/app/activities/ActivityRewardCell.h"
#include "game/app/activities/TimedActivityView.h"
#include "game/data/activity/UserActivityDetails.h"

// Rewards for reaching team levels.
class ActivityUpgradeView : public TimedActivityView {
protected:
	void refreshTable() override;

private:
	BIND(ActivityUpgradeView, uiGrid, scrollView)

	static constexpr float scrollViewInitHeight = 46; // where the list stands in the layout

	Ref<Grid> uiGrid;
	Ref<ScrollView> scrollView;
};

class ActivityUpgradeRewardCell : public ActivityRewardCell {
public:
	void init(const UserActivityDetails& details) override;

private:
	BIND(ActivityUpgradeRewardCell, levelLabel)

	Ref<Label> levelLabel;
};
