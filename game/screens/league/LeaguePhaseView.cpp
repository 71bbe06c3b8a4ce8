#include "game/screens/league/LeaguePhaseView.h"

#include "game/app/MainController.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/time/GameTime.h"

void LeaguePhaseView::onStart() {
	const auto present = season();
	if (!present) return closeIncomplete();
	league = *present;
	if (countDown) countDownTime();
	if (leagueReport) leagueReport->initReport(data.reportRecords);
	showPhase();
}

void LeaguePhaseView::countDownTime() {
	const bool hasBegun = GameTime::instance().currentTime() >= league.getCurrentPhaseBeginTime();
	countDownPre->setText(interfaceText(hasBegun ? "league.phase.end.pre" : "league.phase.begin.pre"));
	countDown->countTo(hasBegun ? league.getCurrentPhaseEndTime() : league.getCurrentPhaseBeginTime());
}

void LeaguePhaseView::closeIncomplete() {
	_clickClose();
	MainController::instance().showToastMessage(interfaceText("league.common.error"));
}

bool LeaguePhaseView::isFightingTime() const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return league.getCurrentPhaseBeginTime() < now && now < league.getCurrentPhaseEndTime();
}

bool LeaguePhaseView::isOwn(std::int64_t userId) {
	return userId == currentPlayer().id;
}
