#include "game/screens/arena/ArenaRecordCell.h"

#include "game/app/display/ColorUtils.h"
#include "game/data/config/GameDataDao.h"
#include "game/match/MatchMode.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Arena.h"
#include "game/screens/arena/ArenaMatchStart.h"

void ArenaRecordCell::init(const UserArenaRecord& record) {
	userArenaRecord = record;
	nameLabel->setText("Lv" + std::to_string(record.challengeLevel) + " " + record.challengeName);
	timeLabel->setText(record.attackTime());
	score->setText(std::to_string(record.opponentScore) + ":" + std::to_string(record.challengeScore));
	const std::int64_t change = record.opponentAfterIntegral - record.opponentBeforeIntegral;
	beforeIntegral->setText(std::to_string(record.opponentBeforeIntegral));
	integralChange->setText((change > 0 ? "+" : "") + std::to_string(change));
	afterIntegral->setText(std::to_string(record.opponentAfterIntegral));
	const bool lost = record.isWin();
	integralChange->color = afterIntegral->color = lost ? ColorUtils::labelRed : ColorUtils::labelGreen;
	flag->setSprite(lost ? "lose_flag" : "win_flag");
	arrow->setSprite(lost ? "lose_arrow" : "win_arrow");
	recordStatus->revengeHandler = {this, &ArenaRecordCell::revenge};
	recordStatus->render(record, DaoManager::gameDataDao->getGameData().value_or(GameData()).arenaPvpPower);
}

Routine ArenaRecordCell::revenge() {
	if (!zuqiu::canBegin(zuqiu::MatchMode::Arena)) co_return;
	Answer<ArenaRevengeResponse> match(
		Net::URL_ARENA_REVENGE, {{"revengeArenaRecordId", std::to_string(userArenaRecord.id)}});
	co_await match;
	if (match->success)
		startArenaMatch(match->data.opponentUserWithArena, match->data, interfaceText("arena.stakes.revenge"));
}
