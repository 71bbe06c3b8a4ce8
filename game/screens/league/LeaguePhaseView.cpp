#include "game/screens/league/LeaguePhaseView.h"

#include "engine/storage/Preferences.h"
#include "game/app/MainController.h"
#include "game/app/overlays/GreatMoment.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/league/LeagueHomeView.h"

#include <algorithm>

void LeaguePhaseView::onStart() {
	if (!_isPopView && data.leagues.empty()) return start("phase", comeBack());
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

// The server needs a moment to settle everything. A player who is placing a bet or looking at a team isn't disturbed.
Routine LeaguePhaseView::goOn() {
	co_await seconds(2);
	while (MainController::instance().currentView() != this) co_await engine::nextFrame();
	Answer<LeagueHomeResponse> home(Net::URL_LEAGUE_HOME);
	co_await home;
	if (home->success) LeagueHomeView::gotoPhase(home->data);
}

// For a player who comes back here from another screen, without the data that the league's own screen hands over. That
// screen stays open if there is no phase to show by now.
Routine LeaguePhaseView::comeBack() {
	Answer<LeagueHomeResponse> home(Net::URL_LEAGUE_HOME);
	co_await home;
	_clickClose();
	if (home->success) LeagueHomeView::gotoPhase(home->data);
}

void LeaguePhaseView::closeIncomplete() {
	_clickClose();
	MainController::instance().showToastMessage(interfaceText("league.common.error"));
}

bool LeaguePhaseView::isFirstSight(std::int32_t step) const {
	constexpr std::int32_t steps = 10; // more than a season has
	const std::string reached = "leagueReached_" + std::to_string(currentPlayer().id);
	const std::int32_t now = league.session * steps + step;
	if (engine::Preferences::getInt(reached) >= now) return false;
	engine::Preferences::setInt(reached, now);
	return true;
}

void LeaguePhaseView::celebratePhase(std::int32_t phase) {
	static constexpr const char* signs[] = {"qualifier", "group32", "group16", "group8", "semifinal", "final"};
	if (!isFirstSight(phase)) return;
	const std::string sign = signs[phase];
	GreatMoment::ofTeam(node(), sign, interfaceText("league.reached." + sign), league.name);
}

void LeaguePhaseView::celebrateMedal(std::size_t place) {
	constexpr std::int32_t afterFinal = 6;
	if (!isFirstSight(afterFinal)) return;
	const std::string medal = "top_" + std::to_string(place + 1);
	// A player who hasn't played any match in person gets none.
	const bool isPaid = std::ranges::any_of(DaoManager::userMailDao->rows(),
		[this](const UserMail& mail) { return mail.isMailNotReceive() && mail.mailTitle == league.name; });
	GreatMoment::ofTeam(node(), place == 0 ? "trophy" : medal, interfaceText("league.reached." + medal, league.name),
		isPaid ? interfaceText("league.reached.reward") : "");
}

bool LeaguePhaseView::isFightingTime() const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return league.getCurrentPhaseBeginTime() < now && now < league.getCurrentPhaseEndTime();
}

bool LeaguePhaseView::isOwn(std::int64_t userId) {
	return userId == currentPlayer().id;
}
