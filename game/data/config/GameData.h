#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The numbers that the whole game is tuned with; there is one row. An "ActiveLevel" is the team level from which a
// feature can be used.
struct GameData : CachObject {
	std::int32_t pveEliteFreeDayTimes = 0; // free plays a day of each tollgate of that kind
	std::int32_t pveGoldFreeDayTimes = 0;
	std::int32_t pveExpFreeDayTimes = 0;
	std::int32_t omnipotentSpallSynthetizeExp = 0; // fragment points that make one common fragment
	std::int32_t rankingPvpPower = 0;              // what a match costs, like the next
	std::int32_t arenaPvpPower = 0;
	std::int32_t arenaChallengeTimes = 0;       // unused
	std::int32_t arenaRefreshGroupGold = 0;     // for another group of opponents
	std::int32_t endlessMaxAngerPoint = 0;      // full anger
	std::int32_t endlessSweepCashPerMinute = 0; // to finish a sweep at once
	std::int32_t angerFightIncrease = 0;
	std::int32_t angerIrritateIncrease = 0;
	std::int32_t maxBusinessLevel = 0;
	std::int32_t endlessAngerAbilityIncreasePercent = 0; // how much stronger irritated opponents get
	std::int32_t pveExpUnlockLevel = 0;                  // team level, like the next
	std::int32_t pveGoldUnlockLevel = 0;
	std::int32_t mailShowCount = 0; // most mails shown in the list
	std::int32_t freeTrainCountEveryday = 0;
	std::int32_t recruitActiveLevel = 0;
	std::int32_t formationActiveLevel = 0;
	std::int32_t fbUpgradeActiveLevel = 0;
	std::int32_t fbListActiveLevel = 0;
	std::int32_t equipActiveLevel = 0;
	std::int32_t skillActiveLevel = 0;
	std::int32_t businessActiveLevel = 0;
	std::int32_t pveEliteActiveLevel = 0;
	std::int32_t spallActiveLevel = 0;
	std::int32_t trainActiveLevel = 0;
	std::int32_t auctionActiveLevel = 0;
	std::int32_t rankActiveLevel = 0;
	std::int32_t friendshipActiveLevel = 0;
	std::int32_t qiutanActiveLevel = 0;
	std::int32_t endlessActiveLevel = 0;
	std::int32_t arenaActiveLevel = 0;
	std::int32_t awakeActiveLevel = 0;
	std::int32_t chatActiveLevel = 0;
	std::int32_t devilTrainActiveLevel = 0;
	std::int32_t awakeParamN = 0;                 // divisor of what an awakening gives
	std::int32_t maxExtraPackageSizeBuyTimes = 0; // most extensions of the footballer bag
	std::int32_t replenishSignPrice = 0;          // cash for signing in on a missed day
	std::int32_t recruitFirstOrangeTimes = 0;     // single senior recruits until the first guaranteed orange footballer
	std::int32_t recruitMaxQualityTimes = 0;      // and then from one to the next
	std::int32_t maxDevilTrainCount = 0;          // a day
	std::int32_t freeTiwuCount = 0;               // free meditations a day
	std::int32_t selectForeignAidLevel = 0;       // team level that unlocks footballers on loan
	std::int32_t yuanfenActiveLevel = 0;
	std::int32_t trainResetCash = 0;
	std::int32_t chapterReward1Score = 0; // points of a chapter that open its boxes
	std::int32_t chapterReward2Score = 0;
	std::int32_t chapterReward3Score = 0;
	std::int32_t eventActiveLevel = 0;
	std::int32_t rollActiveLevel = 0;
	float leagueGroup32Odds = 0;   // what a won bet pays
	std::int32_t tuoguanLevel = 0; // team level from which a match can play by itself
	FIELDS_APART(GameData)
	ALL_SIGNED()
};
