#include "game/screens/league/LeagueQualifierView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/screens/league/LeagueMatchStart.h"
#include "game/screens/league/LeagueQualifierRankBigCell.h"

void LeagueQualifierView::showPhase() {
	constexpr std::int32_t rows = LeagueQualifierRankBigCell::rows;
	const auto count = std::int32_t(data.leaguePhaseRanks.size());
	totalPages = (count + rows - 1) / rows;
	leagueName->setText(titleOf(league));
	toInitView();
	changePageLabel();
	for (std::int32_t from = 0; from < count; from += rows)
		Layout::create<LeagueQualifierRankBigCell>("Prefabs/leagueQualifierRankBigCell", &grid->node())
			.init(data.leaguePhaseRanks, from);
	grid->arrange();
	firstPage = scrollView->node().position();
	scrollView->setDragging(false); // the buttons turn the pages
}

void LeagueQualifierView::toInitView() {
	constexpr std::int32_t matches = 10;
	const UserLeague& own = data.userLeague;
	myRankingLabel->setText(std::to_string(data.myRanking));
	currentMatchTimes->setText(std::to_string(own.matchIndex - 1) + "/" + std::to_string(matches));
	currentIntegral->setText(std::to_string(own.integral));
	fighting->setText(interfaceText("league.phase.qualifier.fight.result", own.winCount, own.loseCount, own.evenCount));
	const User user = currentPlayer();
	UserLeagueView self;
	self.userId = user.id;
	self.teamName = user.teamName;
	self.icon = user.icon;
	self.iconBg = user.iconBg;
	myTeam->show(self);

	const bool isDone = own.matchIndex > matches;
	opponentObj->setActive(!isDone);
	emptyOpponentMessageLabel->setActive(isDone);
	emptyOpponentMessageLabel->setText(interfaceText("league.phase.match.finish.message", data.myRanking));
	if (isDone) return;
	opponent->show(data.opponent);
	matchIndex->setText(interfaceText("league.phase.qualifier.opponent.index", own.matchIndex));
	opponentLevelLabel->setText("LV" + std::to_string(data.opponent.level));
	opponentFightCapacity->setText(std::to_string(data.opponent.totalFightCapacity));
}

void LeagueQualifierView::changePageLabel() {
	pages->setText(std::to_string(currentPage) + "/" + std::to_string(totalPages));
}

void LeagueQualifierView::turnTo(std::int32_t page) {
	constexpr float strength = 40;
	currentPage = page;
	changePageLabel();
	scrollView->springTo({firstPage.x - grid->cellWidth * float(page - 1), firstPage.y, firstPage.z}, strength);
}

Routine LeagueQualifierView::startMatch() {
	co_await startLeagueMatch(data.opponent.userId);
}
