#include "game/screens/league/LeaguePhaseView.h"

#include "game/app/MainController.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/league/LeagueHomeView.h"

void LeaguePhaseView::onStart() {
	const auto present = season();
	if (!present) return closeIncomplete();
	league = *present;
	if (countDown) {
		countDown->ended.add({this, &LeaguePhaseView::goOn});
		countDownTime();
	}
	if (leagueReport) leagueReport->initReport(data.reportRecords);
	showPhase();
}

void LeaguePhaseView::countDownTime() {
	const bool hasBegun = GameTime::instance().currentTime() >= league.getCurrentPhaseBeginTime();
	countDownPre->setText(interfaceText(hasBegun ? "league.phase.end.pre" : "league.phase.begin.pre"));
	countDown->countTo(hasBegun ? league.getCurrentPhaseEndTime() : league.getCurrentPhaseBeginTime());
}

// The server has settled everything a moment later. Whoever is placing a bet or looking at a team is left in peace.
Routine LeaguePhaseView::goOn() {
	co_await seconds(2);
	while (MainController::instance().currentView() != this) co_await engine::nextFrame();
	Answer<LeagueHomeResponse> home(Net::URL_LEAGUE_HOME);
	co_await home;
	if (home->success) LeagueHomeView::gotoPhase(home->data);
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
