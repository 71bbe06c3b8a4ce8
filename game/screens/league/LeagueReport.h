#pragma once

#include "game/app/Toolkit.h"
#include "game/data/competition/LeagueReportRecord.h"

#include <vector>

// The button that leads to the league's news.
class LeagueReport : public Component {
public:
	void initReport(const std::vector<LeagueReportRecord>& records);

private:
	BIND(LeagueReport, reportLabel)
	HANDLERS(LeagueReport, clickReport)

	void clickReport();

	std::vector<LeagueReportRecord> leagueRecords;
	Ref<Label> reportLabel; // until the news has come
};
