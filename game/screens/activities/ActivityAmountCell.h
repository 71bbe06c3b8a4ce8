#pragma once

#include "game/app/activities/ActivityRewardCell.h"
#include "game/app/widgets/ValueBar.h"

#include <string>

// A step that asks for an amount of cash. Its layout names the icons and the text.
class ActivityAmountCell : public ActivityRewardCell {
public:
	void init(const UserActivityDetails& details) override;

protected:
	virtual int leftIconSubScript() const; // 1 and 2 for the steps with the lowest targets, 3 for all others

private:
	BIND(ActivityAmountCell, icons, condition, leftIcon, targetLabel, progressBar)

	std::string icons;     // without their number
	std::string condition; // the key of "Get {0} cash"
	Ref<Sprite> leftIcon;
	Ref<Label> targetLabel;
	Ref<ValueBar> progressBar;
};

// A step reached by buying cash. Until then the button opens the recharge page.
class ActivityTotalRechargeCell : public ActivityAmountCell {
protected:
	void initButton() override;
	void clickUnfinished() override;

private:
	COMPONENT(ActivityTotalRechargeCell)
};

// A step reached by spending cash.
class ActivityTotalConsumeCell : public ActivityAmountCell {
protected:
	void showReceived(const VhDataChangeResponse& answer) override;

private:
	COMPONENT(ActivityTotalConsumeCell)
};
