#pragma once

#include "game/screens/league/LeaguePhaseView.h"
#include "game/screens/league/LeagueTeam.h"

#include <algorithm>

// The qualifier: ten matches, and the table of all teams in pages of five.
class LeagueQualifierView : public LeaguePhaseView {
protected:
	void showPhase() override;

private:
	BIND(LeagueQualifierView, myRankingLabel, currentMatchTimes, currentIntegral, fighting, myTeam, opponentObj,
		emptyOpponentMessageLabel, opponent, matchIndex, opponentLevelLabel, opponentFightCapacity, leagueName, pages,
		scrollView, grid)
	HANDLERS(LeagueQualifierView, nextPage, prePage, startMatch)

	void toInitView();
	void changePageLabel();
	void turnTo(std::int32_t page);
	void nextPage() { turnTo(std::min(currentPage + 1, std::max(totalPages, 1))); }
	void prePage() { turnTo(std::max(currentPage - 1, 1)); }
	Routine startMatch();

	std::int32_t currentPage = 1;
	std::int32_t totalPages = 1;
	Vec3 firstPage; // the list's position on that page

	Ref<Label> myRankingLabel, currentMatchTimes, currentIntegral, fighting;
	Ref<LeagueTeam> myTeam;
	Ref<Node> opponentObj;                // the next one
	Ref<Label> emptyOpponentMessageLabel; // in place of it after the last match
	Ref<LeagueTeam> opponent;
	Ref<Label> matchIndex, opponentLevelLabel, opponentFightCapacity;
	Ref<Label> leagueName, pages;
	Ref<ScrollView> scrollView;
	Ref<Grid> grid;
};
