#pragma once

#include "game/app/activities/ActivityRewardCell.h"

// A team level, and what reaching it brings.
class ActivityUpgradeRewardCell : public ActivityRewardCell {
public:
	void init(const UserActivityDetails& details) override;

private:
	BIND(ActivityUpgradeRewardCell, levelLabel)

	Ref<Label> levelLabel;
};
