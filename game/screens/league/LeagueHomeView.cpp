#include "game/screens/league/LeagueHomeView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/MusicManager.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/league/LeaguePhaseView.h"

#include <map>

// Starts the music here: after a match there is none, and the screen moves on to the present phase at once.
void LeagueHomeView::onCreate() {
	MusicManager::Instance().initDefaultBGM();
}

void LeagueHomeView::init() {
	const auto league = season();
	if (!league) return;
	const std::int32_t now = league->phaseIndex;
	initPhaseCell(*phase1, league->qualifierBeginTimeFormate, league->qualifierEndTimeFormate, 0, now);
	initPhaseCell(*phase2, league->group32BeginTimeFormate, league->group32EndTimeFormate, 1, now);
	initPhaseCell(*phase3, league->group16BeginTimeFormate, league->group16EndTimeFormate, 2, now);
	initPhaseCell(*phase4, league->group8BeginTimeFormate, league->group8EndTimeFormate, 3, now);
	initPhaseCell(*phase5, league->semifinalBeginTimeFormate, league->semifinalEndTimeFormate, 4, now);
	initPhaseCell(*phase6, league->finalBeginTimeFormate, league->finalEndTimeFormate, 5, now);
	Vec3 place = cursor->position();
	place.x = currentActiveGroupPositionX;
	cursor->setPosition(place);
	sessionName->setText(titleOf(*league));
	nextSeason->setActive(league->phase == League::PHASE_END);
	nextSeason->countTo(league->qualifierBeginTimeFormate.addDays(7));
}

// A phase may have ended since the server last told of it.
Routine LeagueHomeView::refresh() {
	init();
	Answer<LeagueHomeResponse> home(Net::URL_LEAGUE_HOME, Veil::none);
	co_await home;
	if (home->success) init();
}

void LeagueHomeView::initPhaseCell(
	LeagueHomePhaseCell& cell, engine::DateTime begin, engine::DateTime end, std::int32_t index, std::int32_t present) {
	const bool hasBegun = present >= index;
	if (hasBegun) currentActiveGroupPositionX = cell.node().position().x;
	cell.init(begin, end, hasBegun);
}

Routine LeagueHomeView::startMatch() {
	Answer<LeagueHomeResponse> home(Net::URL_LEAGUE_HOME);
	co_await home;
	if (home->success) gotoPhase(home->data);
}

// The match, or the player's look at its result, may have outlasted the phase.
void LeagueHomeView::initWithData(const LeagueHomeResponseData& data) {
	if (!data.leagues.empty()) DaoManager::leagueDao->clearAndInsert(data.leagues);
	init();
	const auto league = season();
	if (league && league->getCurrentPhaseEndTime() < GameTime::instance().currentTime())
		start("enter", startMatch());
	else
		gotoPhase(data);
}

void LeagueHomeView::gotoPhase(const LeagueHomeResponseData& data) {
	static const std::map<std::string, const char*> screens{
		{League::PHASE_GROUP32, VHConstanString::VIEW_LEAGUE_GROUP_32_VIEW},
		{League::PHASE_GROUP16, VHConstanString::VIEW_LEAGUE_16_VIEW},
		{League::PHASE_GROUP8, VHConstanString::VIEW_LEAGUE_8_VIEW},
		{League::PHASE_SEMIFINAL, VHConstanString::VIEW_LEAGUE_4_VIEW},
		{League::PHASE_FINAL, VHConstanString::VIEW_LEAGUE_2_VIEW},
		{League::PHASE_END, VHConstanString::VIEW_LEAGUE_END_VIEW},
	};
	MainController& main = MainController::instance();
	const auto league = season();
	const auto screen = league ? screens.find(league->phase) : screens.end();
	if (league && league->isQualifierFightTime(GameTime::instance().currentTime())) {
		// A player who was on a page of the last season when it ended mustn't come back to that page.
		if (!main.currentViewAs<LeagueHomeView>() && !main.gotoView(VHConstanString::VIEW_LEAGUE_HOME)) return;
		if (!main.popView(VHConstanString::VIEW_LEAGUE_QUALIFIER)) return;
	} else if (screen == screens.end()) {
		return main.showAlert(interfaceText("league.commmon.settlement"));
	} else if (!main.gotoView(screen->second, VHConstanString::VIEW_LEAGUE_HOME)) { // not back to a phase that is over
		return;
	}
	if (auto* phase = main.currentViewAs<LeaguePhaseView>()) phase->data = data;
}
