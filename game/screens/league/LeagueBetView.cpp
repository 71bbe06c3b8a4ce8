#include "game/screens/league/LeagueBetView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/competition/BetConfigDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/LeagueRewards.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/league/LeagueBet.h"
#include "game/screens/league/LeagueFormationCompareView.h"

static bool canBet(const std::string& phase) {
	const auto league = DaoManager::leagueDao->getActivateLeague();
	return league && league->canBet(phase);
}

void LeagueBetView::init(std::int64_t leftUserId, std::int64_t rightUserId, std::int64_t league,
	const std::string& phaseName, std::int32_t group, BetHandler handler) {
	leftTeamUserId = leftUserId;
	rightTeamUserId = rightUserId;
	leagueId = league;
	phase = phaseName;
	subGroup = group;
	betHandler = std::move(handler);
	start("odds", listUserLeagueWithOdds());
}

Routine LeagueBetView::listUserLeagueWithOdds() {
	Answer<UserLeagueWithOddsResponse> odds(Net::URL_LIST_USER_LEAGUE_WITH_ODDS,
		{{"leagueId", std::to_string(leagueId)}, {"phase", phase}, {"subGroup", std::to_string(subGroup)}});
	co_await odds;
	if (!odds->success) co_return;
	const auto one = odds->data.find(std::to_string(leftTeamUserId));
	const auto two = odds->data.find(std::to_string(rightTeamUserId));
	if (one == odds->data.end() || two == odds->data.end()) {
		MainController::instance().showToastMessage(interfaceText("league.common.error"));
		_clickClose();
		co_return;
	}
	leftTeam = one->second;
	rightTeam = two->second;
	content->setActive(true);
	refreshView();
}

void LeagueBetView::refreshView() {
	leftCoinLabel->setText(std::to_string(currentPlayer().gameCoin));
	left->show(leftTeam);
	right->show(rightTeam);
	const auto record = DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(leagueId, phase, subGroup);
	const bool open = !record && canBet(phase);
	betInfoObject->setActive(record || open);
	betAmountOptionObject->setActive(open);
	betBtnObject->setActive(open);
	alreadyBetAmountObject->setActive(record.has_value());
	betTipsLabel->setActive(!open);
	betTipsLabel->setText(interfaceText("league.bet.tips.miss"));
	if (record) showBet(*record);
	if (!open) return;

	betTeamName->setText(interfaceText("league.bet.title"));
	betConfigs = DaoManager::betConfigDao->listByPhase(phase);
	std::vector<std::string> amounts;
	for (const BetConfig& stake : betConfigs) amounts.push_back(std::to_string(stake.amount));
	betAmountOptionObject->setTabs(amounts);
	betBtnObject->setUsable(!betConfigs.empty());
}

void LeagueBetView::showBet(const UserBetRecord& record) {
	const bool onLeft = record.targetUserId == leftTeam.userId;
	left->select(false);
	right->select(false);
	left->mark(onLeft);
	right->mark(!onLeft);
	betTeamName->setText((onLeft ? leftTeam : rightTeam).teamName);
	alreadyBetAmount->setText(std::to_string(record.betAmount));
	if (!leftTeam.isGroupOver(rightTeam)) return betTipsLabel->setText(interfaceText("league.bet.tips.wait"));
	const UserLeagueWithOddsView& winner = leftTeam.isWinToUser(rightTeam) ? leftTeam : rightTeam;
	betTipsLabel->setText(winner.userId == record.targetUserId
			? interfaceText("league.bet.tips.win", betWinnings(winner.odds, record.betAmount))
			: interfaceText("league.bet.tips.lose", winner.teamName));
}

void LeagueBetView::chose(const UserLeagueWithOddsView& team) {
	if (DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(leagueId, phase, subGroup) || !canBet(phase)) return;
	targetTeam = team.userId;
	left->select(team.userId == leftTeam.userId);
	right->select(team.userId == rightTeam.userId);
	betTeamName->setText(team.teamName);
}

void LeagueBetView::compareFormation() {
	if (auto* view = MainController::instance().popViewAs<LeagueFormationCompareView>(
			VHConstanString::VIEW_LEAGUE_FORMATION_COMPARE))
		view->preInit(leftTeam, rightTeam, phase);
}

Routine LeagueBetView::bet() {
	if (targetTeam == 0) {
		MainController::instance().showToastMessage(interfaceText("league.bet.title"));
		co_return;
	}
	co_await placeLeagueBet(phase, subGroup, targetTeam, betConfigs[std::size_t(betAmountOptionObject->chosen())],
		{this, &LeagueBetView::afterBet});
}

void LeagueBetView::afterBet(std::int32_t betCount) {
	(targetTeam == leftTeam.userId ? leftTeam : rightTeam).betCount = betCount;
	refreshView();
	betHandler();
}
