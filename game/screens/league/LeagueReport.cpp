#include "game/screens/league/LeagueReport.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/screens/league/LeagueReportView.h"

void LeagueReport::initReport(const std::vector<LeagueReportRecord>& records) {
	leagueRecords = records;
	reportLabel->setActive(false);
}

void LeagueReport::clickReport() {
	reportLabel->setActive(false);
	if (leagueRecords.empty()) return MainController::instance().showToastMessage(interfaceText("league.news.none"));
	if (auto* view = MainController::instance().popViewAs<LeagueReportView>(VHConstanString::VIEW_LEAGUE_REPORT_VIEW))
		view->leagueRecords = leagueRecords;
}
