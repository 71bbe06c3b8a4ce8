#pragma once

#include "game/app/widgets/Countdown.h"
#include "game/net/responses/LeagueCup.h"
#include "game/screens/league/LeagueReport.h"
#include "game/screens/league/LeagueScreen.h"

// A phase of the league, with the time until its matches begin or end. Whoever opens it hands over `data`.
class LeaguePhaseView : public LeagueScreen {
public:
	LeagueHomeResponseData data;

protected:
	void onStart() override;
	virtual void showPhase() = 0; // `league` is the present season
	void closeIncomplete();       // the data isn't what this phase needs

	bool isFightingTime() const; // of this phase
	static bool isOwn(std::int64_t userId);

	League league;

private:
	BIND(LeaguePhaseView, countDown, countDownPre, leagueReport)

	void countDownTime();
	Routine goOn(); // the matches begin, or another phase

	Ref<Countdown> countDown;
	Ref<Label> countDownPre;
	Ref<LeagueReport> leagueReport;
};
