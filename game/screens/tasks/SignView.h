#pragma once

#include "game/app/BaseView.h"

#include <vector>

class DaySignRewardCell;
class SignBoxCell;

// Signing in: a reward for each day of the round, and boxes for many days in a row or in a month.
class SignView : public BaseView {
public:
	void initView() { start("sign data", _loadSignData()); }
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	BOUND(SignView)

	Routine _loadSignData();
	template <class Cell, class Rows, class Init>
	void fill(const std::vector<Ref<Cell>>& cells, const Rows& rows, Init init);

	Ref<Node> content; // hidden until the host has answered
	Ref<Node> retry;   // in case it doesn't
	Ref<Label> continueDaysLabel, monthDaysLabel;
	std::vector<Ref<DaySignRewardCell>> daysRewardCells;
	std::vector<Ref<SignBoxCell>> continueSignBoxCells, monthSignBoxCells;
};
