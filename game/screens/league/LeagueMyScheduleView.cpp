#include "game/screens/league/LeagueMyScheduleView.h"

#include "engine/core/Text.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"
#include "game/data/competition/UserLeagueRecordDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/league/LeagueGroup32BetView.h"
#include "game/screens/league/LeagueOpponentCell.h"

void LeagueMyScheduleView::init4Group32(const std::vector<UserLeagueView>& uls) {
	groups = uls;
	for (const UserLeagueView& one : uls)
		if (isOwn(one.userId))
			currentUserLeague = one;
		else
			opponentUsers.push_back(one);
}

void LeagueMyScheduleView::init4Eliminate(const UserLeagueView& current, const UserLeagueView& opponentUserLeague) {
	currentUserLeague = current;
	opponentUsers.assign(ELIMINATE_FIGHT_TIMES, opponentUserLeague);
}

void LeagueMyScheduleView::showPhase() {
	if (opponentUsers.empty()) return closeIncomplete();
	start("view", initView());
	start("away", refreshAwaryRecord());
}

Routine LeagueMyScheduleView::initView() {
	leagueSprite->setSprite(engine::toLower(league.phase));
	leagueSprite->useNaturalSize();
	leagueNameLabel->setText(interfaceText("league.phase.title", league.session, league.name));
	groupRankObject->setActive(league.isGroup32());
	opponentInfoObject->setActive(!league.isGroup32());
	team->show(currentUserLeague);
	integralLabel->setText(std::to_string(currentUserLeague.integral));
	fightResultLabel->setText(currentUserLeague.getFightResult());
	goalDifferenceLabel->setText(std::to_string(currentUserLeague.goalDifference()));
	homeGoalLabel->setText(std::to_string(currentUserLeague.homeGoals));
	awayGoalLabel->setText(std::to_string(currentUserLeague.awayGoals));

	for (const bool atHome : {true, false})
		for (std::size_t i = 0; i < opponentUsers.size(); ++i) {
			Layout::create<LeagueOpponentCell>("Prefabs/leagueOpponentCell", &table->node())
				.initCell(league, atHome, currentUserLeague, opponentUsers[i], std::int32_t(i));
			table->arrange();
			co_await nextFrame();
		}
}

// Matches that others have played against the player meanwhile appear here next time.
Routine LeagueMyScheduleView::refreshAwaryRecord() {
	const auto last = DaoManager::userLeagueRecordDao->getLastRecordByOpponentUserId(currentPlayer().id);
	Answer<RefreshAwaryRecordResponse> refreshed(
		Net::URL_LEAGUE_REFRESH_AWAY_RECORD, {{"lastRecordId", std::to_string(last ? last->id : 0)}});
	co_await refreshed;
}

void LeagueMyScheduleView::groupRank() {
	if (auto* bets =
			MainController::instance().popViewAs<LeagueGroup32BetView>(VHConstanString::VIEW_LEAGUE_GROUP_32_BET_VIEW))
		bets->init(groups, {});
}

void LeagueMyScheduleView::opponentInfo() {
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(opponentUsers.front().userId);
}
