#include "game/screens/ranking/RankingMatchRecordCell.h"

#include "game/app/MainController.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/match/MatchMode.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Ranking.h"
#include "game/screens/ranking/RankMatchStart.h"

void RankingMatchRecordCell::init(const UserRankRecord& record) {
	userRankRecord = record;
	score->setText(std::to_string(record.opponentScore) + ":" + std::to_string(record.challengeScore));
	nameLabel->setText("Lv" + std::to_string(record.challengeLevel) + " " + record.challengeName);
	flag->setSprite(record.isWin() ? "lose_flag" : "win_flag");
	arrow->setSprite(record.isWin() ? "lose_arrow" : "win_arrow");
	sectionBefore->init(record.opponentBeforeGrade);
	sectionAfter->init(record.opponentAfterGrade);
	timeLabel->setText(record.attackTime());
	recordStatus->revengeHandler = {this, &RankingMatchRecordCell::revenge};
	recordStatus->render(record, DaoManager::gameDataDao->getGameData().value_or(GameData()).rankingPvpPower);
}

Routine RankingMatchRecordCell::revenge() {
	const auto data = DaoManager::gameDataDao->getGameData();
	if (data && currentPlayer().pvpPower < data->rankingPvpPower) {
		MainController::instance().showPowerConfirmView(false);
		co_return;
	}
	if (!zuqiu::canBegin(zuqiu::MatchMode::Ranking)) co_return;
	Answer<PvpMatchResponse> match(
		Net::URL_RANKING_REVENGE, {{"revengeRankRecordId", std::to_string(userRankRecord.id)}});
	co_await match;
	if (match->success) startRankMatch(match->data);
}
