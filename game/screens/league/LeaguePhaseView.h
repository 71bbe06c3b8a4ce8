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
	// Tells once in a season that the player's team has got as far as that phase, by its index …
	void celebratePhase(std::int32_t phase);
	void celebrateMedal(std::size_t place); // … or that it has won one; 0 is the champion's

	bool isFightingTime() const; // of this phase
	static bool isOwn(std::int64_t userId);

	League league;

private:
	BIND(LeaguePhaseView, countDown, countDownPre, leagueReport)

	bool isFirstSight(std::int32_t step) const; // of a step of this season: the device remembers it
	void countDownTime();
	Routine goOn(); // the matches begin, or another phase
	Routine comeBack();

	Ref<Countdown> countDown;
	Ref<Label> countDownPre;
	Ref<LeagueReport> leagueReport;
};
