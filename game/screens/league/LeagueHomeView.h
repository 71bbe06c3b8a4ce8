#pragma once

#include "game/app/widgets/Countdown.h"
#include "game/match/screens/result/ResultRoles.h"
#include "game/screens/league/LeagueHomePhaseCell.h"
#include "game/screens/league/LeagueScreen.h"

// The league: its season with the six phases, and the way into the present one.
class LeagueHomeView : public LeagueScreen, public zuqiu::LeagueHome {
public:
	void initWithData(const LeagueHomeResponseData& data) override; // back from a match
	void refreshAfterReload() override { start("present phase", refresh()); }
	static void gotoPhase(const LeagueHomeResponseData& data); // opens the screen of the present one

protected:
	void onCreate() override;
	void onStart() override { start("present phase", refresh()); }

private:
	BIND(LeagueHomeView, phase1, phase2, phase3, phase4, phase5, phase6, sessionName, nextSeason, cursor)
	HANDLERS(LeagueHomeView, startMatch)

	void init();
	Routine refresh();
	void initPhaseCell(LeagueHomePhaseCell& cell, engine::DateTime begin, engine::DateTime end, std::int32_t index,
		std::int32_t present);
	Routine startMatch();

	float currentActiveGroupPositionX = 0;
	Ref<LeagueHomePhaseCell> phase1, phase2, phase3, phase4, phase5, phase6;
	Ref<Label> sessionName;
	Ref<Countdown> nextSeason; // once the present one is decided
	Ref<Node> cursor;          // marks the present phase
};
