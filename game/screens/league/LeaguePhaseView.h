#pragma once

#include "game/app/widgets/Countdown.h"
#include "game/net/responses/LeagueCup.h"
#include "game/screens/league/LeagueReport.h"
#include "game/screens/league/LeagueScreen.h"

// A phase of the league, with the time until its matches begin or end. The caller sets `data`.
class LeaguePhaseView : public LeagueScreen {
public:
	LeagueHomeResponseData data;

protected:
	void onStart() override;
	virtual void showPhase() = 0; // `league` is the present season
	void closeIncomplete();       // the data isn't what this phase needs
	// Celebrates, once a season, that the player's team has reached the phase with that index …
	void celebratePhase(std::int32_t phase);
	void celebrateMedal(std::size_t place); // … or that it has won a medal; 0 is the champion's

	bool isFightingTime() const; // of this phase
	static bool isOwn(std::int64_t userId);

	League league;

private:
	BIND(LeaguePhaseView, countDown, countDownPre, leagueReport)

	bool isFirstSight(std::int32_t step) const; // the first time this season; remembered on the device
	void countDownTime();
	Routine goOn(); // the matches begin, or another phase
	Routine comeBack();

	Ref<Countdown> countDown;
	Ref<Label> countDownPre;
	Ref<LeagueReport> leagueReport;
};
