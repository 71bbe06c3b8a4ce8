#pragma once

#include "game/app/activities/ActivityStepsView.h"
#include "game/screens/activities/ActivityAmountCell.h"

// Rewards for the cash bought today.
class DailyRechargeView : public ActivityStepsView {
protected:
	std::vector<UserActivityDetails> steps() const override;

private:
	COMPONENT(DailyRechargeView)
};

class DailyRechargeCell : public ActivityTotalRechargeCell {
protected:
	int leftIconSubScript() const override;

private:
	COMPONENT(DailyRechargeCell)
};
