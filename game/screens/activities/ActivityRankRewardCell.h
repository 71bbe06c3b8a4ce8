#pragma once

#include "game/app/activities/ActivityRewardCell.h"
#include "game/app/widgets/SectionWithStarView.h"

// A grade of the ranking, and what reaching it brings. Until then the button leads to the ranking matches.
class ActivityRankRewardCell : public ActivityRewardCell {
public:
	void init(const UserActivityDetails& details) override;

protected:
	void initButton() override;
	void clickUnfinished() override;

private:
	BIND(ActivityRankRewardCell, section, sectionRewardLabel)

	Ref<SectionWithStarView> section;
	Ref<Label> sectionRewardLabel;
};
