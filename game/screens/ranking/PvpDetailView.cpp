#include "game/screens/ranking/PvpDetailView.h"

#include "game/data/competition/UserRankRecordDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/ranking/RankMatchStart.h"

void PvpDetailView::init(const PvpMatchResponseData& found) {
	match = found;
	const User user = currentPlayer();
	challengeIcon->setSprite(user.icon);
	challengeIconBg->setSprite(user.iconBg);
	challengeLevel->setText(std::to_string(user.level));
	challengeName->setText(user.teamName);
	challengeFightCapacity->setText(std::to_string(user.totalFightCapacity));
	challengeWinRate->setText(match.userRank.getWinRate());
	challengeSection->init(match.userRank.getGrade());

	const PvpUser& opponent = match.opponentUser;
	opponentIcon->setSprite(opponent.icon);
	opponentIconBg->setSprite(opponent.iconBg);
	opponentLevel->setText(std::to_string(opponent.level));
	opponentName->setText(opponent.teamName);
	opponentFightCapacity->setText(std::to_string(opponent.fightCapacity));
	opponentWinRate->setText(opponent.getWinRate());
	opponentSection->init(opponent.grade);
}

void PvpDetailView::clickChallenge() {
	startRankMatch(PvpMatchResponseData(match)); // this dialog closes with all others
}

Routine PvpDetailView::clickSurrender() {
	Answer<RankingHomeResponse> ended(Net::URL_RANKING_SURRENDER_MATCH,
		{{"userRankRecordId", std::to_string(match.userRankRecordId)},
			{"maxAttackUserRankRecordId", std::to_string(DaoManager::userRankRecordDao->getMaxRecordId())}});
	co_await ended;
	if (!ended->success) co_return;
	_clickClose();
	rankingResultHandler(ended->data);
}
