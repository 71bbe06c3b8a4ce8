#include "game/screens/league/LeagueReportView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/screens/league/LeagueReportCell.h"

void LeagueReportView::onStart() {
	table->fill<LeagueReportCell>("Prefabs/leagueReportCell", leagueRecords,
		[own = currentPlayer().teamName](
			LeagueReportCell& cell, const LeagueReportRecord& record, int) { cell.initCell(record, own); });
}
