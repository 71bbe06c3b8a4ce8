#include "game/screens/league/LeagueOpponentCell.h"

#include "game/data/competition/UserLeagueRecordDao.h"
#include "game/screens/league/LeagueMatchStart.h"

void LeagueOpponentCell::initCell(const League& league, bool isHomeFightType, const UserLeagueView& currentUserLeague,
	const UserLeagueView& opponentUserLeague, std::int32_t index) {
	opponentUserId = opponentUserLeague.userId;
	crownSprite->setActive(isHomeFightType);
	fightTypeLabel->setText(
		interfaceText(isHomeFightType ? "league.common.fightType.home" : "league.common.fightType.away"));
	team->show(opponentUserLeague);
	fightCapacityLabel->setText(std::to_string(opponentUserLeague.totalFightCapacity));

	const std::int64_t home = isHomeFightType ? currentUserLeague.userId : opponentUserId;
	const std::int64_t away = isHomeFightType ? opponentUserId : currentUserLeague.userId;
	const UserLeagueRecordDao& records = *DaoManager::userLeagueRecordDao;
	const auto record = league.isGroup32() ? records.getGroup32Record(league.id, league.phase, home, away)
										   : records.getEliminateRecord(league.id, league.phase, home, away, index);
	challengeButtonObject->setActive(!record && isHomeFightType);
	waitForFightObject->setActive(!record && !isHomeFightType);
	fightResultObject->setActive(record.has_value());
	if (!record) return;
	if (isHomeFightType)
		initFightResult(record->challengeScore, record->opponentScore);
	else
		initFightResult(record->opponentScore, record->challengeScore);
}

void LeagueOpponentCell::initFightResult(std::int64_t myScore, std::int64_t opponentScore) {
	const std::string result = myScore > opponentScore ? "win" : myScore == opponentScore ? "even" : "lose";
	fightResultFlagBgSprite->setSprite("flag_" + result);
	fightResultLabel->setText(interfaceText("league.common." + result));
	fightResultScoreLabel->setText(std::to_string(myScore) + ":" + std::to_string(opponentScore));
}

Routine LeagueOpponentCell::startMatch() {
	co_await startLeagueMatch(opponentUserId);
}
