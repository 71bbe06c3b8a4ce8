#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/competition/LeagueReportRecord.h"

#include <vector>

// The league's news, the latest first.
class LeagueReportView : public DialogView {
public:
	std::vector<LeagueReportRecord> leagueRecords;

protected:
	void onStart() override;

private:
	BIND(LeagueReportView, table)

	Ref<PaginationGrid> table;
};
