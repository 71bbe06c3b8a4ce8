#include "game/data/config/GameDataDao.h"

FIELDS_OF(GameData, pveEliteFreeDayTimes, pveGoldFreeDayTimes, pveExpFreeDayTimes, omnipotentSpallSynthetizeExp,
	rankingPvpPower, arenaPvpPower, arenaChallengeTimes, arenaRefreshGroupGold, endlessMaxAngerPoint,
	endlessSweepCashPerMinute, angerFightIncrease, angerIrritateIncrease, maxBusinessLevel,
	endlessAngerAbilityIncreasePercent, pveExpUnlockLevel, pveGoldUnlockLevel, mailShowCount, freeTrainCountEveryday,
	recruitActiveLevel, formationActiveLevel, fbUpgradeActiveLevel, fbListActiveLevel, equipActiveLevel,
	skillActiveLevel, businessActiveLevel, pveEliteActiveLevel, spallActiveLevel, trainActiveLevel, auctionActiveLevel,
	rankActiveLevel, friendshipActiveLevel, qiutanActiveLevel, endlessActiveLevel, arenaActiveLevel, awakeActiveLevel,
	chatActiveLevel, devilTrainActiveLevel, awakeParamN, maxExtraPackageSizeBuyTimes, replenishSignPrice,
	recruitFirstOrangeTimes, recruitMaxQualityTimes, maxDevilTrainCount, freeTiwuCount, selectForeignAidLevel,
	yuanfenActiveLevel, trainResetCash, chapterReward1Score, chapterReward2Score, chapterReward3Score, eventActiveLevel,
	rollActiveLevel, leagueGroup32Odds, tuoguanLevel)

TABLE(GameData, .group = TableGroup::GameData, .hasOneRow = true)

std::optional<GameData> GameDataDao::getGameData() const {
	return getCachObject<GameData>("select * from GameData limit 1");
}
