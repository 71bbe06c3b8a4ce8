#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The global game tunables.
struct GameData : CachObject {
	std::int32_t pveEliteFreeDayTimes = 0; // free plays per day of an elite tollgate (mode "PVE_ELITE")
	std::int32_t pveGoldFreeDayTimes = 0;
	std::int32_t pveExpFreeDayTimes = 0;
	std::int32_t omnipotentSpallSynthetizeExp = 0; // fragment points that make one omnipotent fragment
	std::int32_t rankingPvpPower = 0;              // PvP power that one ranking match costs
	std::int32_t arenaPvpPower = 0;                // PvP power shown as the cost of an arena challenge
	std::int32_t arenaChallengeTimes = 0;          // stored only
	std::int32_t arenaRefreshGroupGold = 0;        // gold shown as the cost of changing the arena group
	std::int32_t endlessMaxAngerPoint = 0;         // full anger of the endless challenge
	std::int32_t endlessSweepCashPerMinute = 0;
	std::int32_t angerFightIncrease = 0;    // stored only
	std::int32_t angerIrritateIncrease = 0; // stored only
	std::int32_t maxBusinessLevel = 0;      // highest club-business level
	std::int32_t endlessAngerAbilityIncreasePercent = 0;
	std::int32_t pveExpUnlockLevel = 0;           // team level that unlocks the experience tollgates
	std::int32_t pveGoldUnlockLevel = 0;          // team level that unlocks the coin tollgates
	std::int32_t mailShowCount = 0;               // most mails listed
	std::int32_t freeTrainCountEveryday = 0;      // free trainings per day
	std::int32_t recruitActiveLevel = 0;          // unlock level of screen "recruit"
	std::int32_t formationActiveLevel = 0;        // unlock level of screen "teamFormationView"
	std::int32_t fbUpgradeActiveLevel = 0;        // tutorial type 7 becomes due from this team level
	std::int32_t fbListActiveLevel = 0;           // unlock level of screen "footballerList"
	std::int32_t equipActiveLevel = 0;            // unlock level of screen "equipmentView"
	std::int32_t skillActiveLevel = 0;            // tutorial type 10 becomes due from this team level
	std::int32_t businessActiveLevel = 0;         // unlock level of screen "business"
	std::int32_t pveEliteActiveLevel = 0;         // unlock level of screen "eliteTollgateView"
	std::int32_t spallActiveLevel = 0;            // unlock level of screen "synthetizeSpall"
	std::int32_t trainActiveLevel = 0;            // unlock level of screens "trainListView" and "trainFootballerView"
	std::int32_t auctionActiveLevel = 0;          // unlock level of screen "auctionView"
	std::int32_t rankActiveLevel = 0;             // unlock level of screen "rankingMatch"
	std::int32_t friendshipActiveLevel = 0;       // unlock level of screens "friendView"
	std::int32_t qiutanActiveLevel = 0;           // unlock level of screen "activityView"
	std::int32_t endlessActiveLevel = 0;          // unlock level of screen "endlessPveView"
	std::int32_t arenaActiveLevel = 0;            // unlock level of screen "arenaMelee"
	std::int32_t awakeActiveLevel = 0;            // unlock level of screen "awakeView"
	std::int32_t chatActiveLevel = 0;             // team level needed to send a chat message
	std::int32_t devilTrainActiveLevel = 0;       // unlock level of screen "devilTrainHomeView"
	std::int32_t awakeParamN = 0;                 // divisor of the awakening attribute bonus
	std::int32_t maxExtraPackageSizeBuyTimes = 0; // most purchases of the package-extension prop
	std::int32_t replenishSignPrice = 0; // cash price of one make-up sign-in (confirmation text "sign.repairConfirm")
	std::int32_t recruitFirstOrangeTimes = 0;
	std::int32_t recruitMaxQualityTimes = 0; // period
	std::int32_t maxDevilTrainCount = 0;     // devil trainings per day
	std::int32_t freeTiwuCount = 0;          // free tiwu attempts of the devil training per day
	std::int32_t selectForeignAidLevel = 0;
	std::int32_t yuanfenActiveLevel = 0; // unlock level of screens "yuanfenDecorateView" and "yuanfenSynthetizeView"
	std::int32_t trainResetCash = 0;
	std::int32_t chapterReward1Score = 0; // chapter score needed for the first chapter box
	std::int32_t chapterReward2Score = 0; // chapter score needed for the second chapter box
	std::int32_t chapterReward3Score = 0; // chapter score needed for the third chapter box
	std::int32_t eventActiveLevel = 0;
	std::int32_t rollActiveLevel = 0; // unlock level of screen "rollView"
	float leagueGroup32Odds = 0;      // odds paid by a bet in the league's group-of-32 stage
	std::int32_t tuoguanLevel = 0;    // team level from which the auto-play switch is shown in the match
	FIELDS(GameData, pveEliteFreeDayTimes, pveGoldFreeDayTimes, pveExpFreeDayTimes, omnipotentSpallSynthetizeExp,
		rankingPvpPower, arenaPvpPower, arenaChallengeTimes, arenaRefreshGroupGold, endlessMaxAngerPoint,
		endlessSweepCashPerMinute, angerFightIncrease, angerIrritateIncrease, maxBusinessLevel,
		endlessAngerAbilityIncreasePercent, pveExpUnlockLevel, pveGoldUnlockLevel, mailShowCount,
		freeTrainCountEveryday, recruitActiveLevel, formationActiveLevel, fbUpgradeActiveLevel, fbListActiveLevel,
		equipActiveLevel, skillActiveLevel, businessActiveLevel, pveEliteActiveLevel, spallActiveLevel,
		trainActiveLevel, auctionActiveLevel, rankActiveLevel, friendshipActiveLevel, qiutanActiveLevel,
		endlessActiveLevel, arenaActiveLevel, awakeActiveLevel, chatActiveLevel, devilTrainActiveLevel, awakeParamN,
		maxExtraPackageSizeBuyTimes, replenishSignPrice, recruitFirstOrangeTimes, recruitMaxQualityTimes,
		maxDevilTrainCount, freeTiwuCount, selectForeignAidLevel, yuanfenActiveLevel, trainResetCash,
		chapterReward1Score, chapterReward2Score, chapterReward3Score, eventActiveLevel, rollActiveLevel,
		leagueGroup32Odds, tuoguanLevel)
	SIGNED(pveEliteFreeDayTimes, pveGoldFreeDayTimes, pveExpFreeDayTimes, omnipotentSpallSynthetizeExp, rankingPvpPower,
		arenaPvpPower, arenaChallengeTimes, arenaRefreshGroupGold, endlessMaxAngerPoint, endlessSweepCashPerMinute,
		angerFightIncrease, angerIrritateIncrease, maxBusinessLevel, endlessAngerAbilityIncreasePercent,
		pveExpUnlockLevel, pveGoldUnlockLevel, mailShowCount, freeTrainCountEveryday, recruitActiveLevel,
		formationActiveLevel, fbUpgradeActiveLevel, fbListActiveLevel, equipActiveLevel, skillActiveLevel,
		businessActiveLevel, pveEliteActiveLevel, spallActiveLevel, trainActiveLevel, auctionActiveLevel,
		rankActiveLevel, friendshipActiveLevel, qiutanActiveLevel, endlessActiveLevel, arenaActiveLevel,
		awakeActiveLevel, chatActiveLevel, devilTrainActiveLevel, awakeParamN, maxExtraPackageSizeBuyTimes,
		replenishSignPrice, recruitFirstOrangeTimes, recruitMaxQualityTimes, maxDevilTrainCount, freeTiwuCount,
		selectForeignAidLevel, yuanfenActiveLevel, trainResetCash, chapterReward1Score, chapterReward2Score,
		chapterReward3Score, eventActiveLevel, rollActiveLevel, leagueGroup32Odds, tuoguanLevel)
};
