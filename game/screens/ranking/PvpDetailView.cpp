#include "game/screens/ranking/PvpDetailView.h"

#include "game/app/MainController.h"
#include "game/data/competition/UserRankRecordDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/ranking/RankMatchStart.h"

void PvpDetailView::init(const PvpMatchResponseData& found) {
	match = found;
	const User user = currentPlayer();
	PvpUser own;
	own.icon = user.icon;
	own.iconBg = user.iconBg;
	own.level = user.level;
	own.teamName = user.teamName;
	own.fightCapacity = user.totalFightCapacity;
	own.winCount = match.userRank.winCount;
	own.lostCount = match.userRank.lostCount;
	own.grade = match.userRank.getGrade();
	challenge->show(own);
	opponent->show(match.opponentUser);
}

void PvpDetailView::clickChallenge() {
	startRankMatch(PvpMatchResponseData(match)); // a copy, since this dialog closes with all others
}

// Asks first: the button appears where the player has just tapped to find an opponent.
void PvpDetailView::clickSurrender() {
	MainController::instance().showConfirm(
		interfaceText("ranking.surrender.ask"), {this, "give up", [this] { start("give up", surrender()); }});
}

Routine PvpDetailView::surrender() {
	Answer<RankingHomeResponse> ended(Net::URL_RANKING_SURRENDER_MATCH,
		{{"userRankRecordId", std::to_string(match.userRankRecordId)},
			{"maxAttackUserRankRecordId", std::to_string(DaoManager::userRankRecordDao->getMaxRecordId())}});
	co_await ended;
	if (!ended->success) co_return;
	_clickClose();
	rankingResultHandler(ended->data);
}
