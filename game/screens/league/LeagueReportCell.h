#pragma once

#include "game/app/Toolkit.h"
#include "game/data/competition/LeagueReportRecord.h"

#include <string>

// A line of the league's news.
class LeagueReportCell : public Component {
public:
	void initCell(const LeagueReportRecord& record, const std::string& ownTeam) {
		reportLabel->setText(markOwn(record.des, ownTeam));
	}
	// In each line, turns the first colour tag that comes right before the player's team green.
	static std::string markOwn(const std::string& text, const std::string& ownTeam);

private:
	BIND(LeagueReportCell, reportLabel)

	Ref<Label> reportLabel;
};
