#pragma once

#include "game/app/DialogView.h"

// What each grade of the ranking pays a day.
class RankingMatchRewardView : public DialogView {
protected:
	void onStart() override { start("cells", initCells()); }

private:
	BIND(RankingMatchRewardView, table)

	Routine initCells();

	Ref<Grid> table;
};
