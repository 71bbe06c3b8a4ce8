#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One VIP level with its allowances and privileges.
struct VipConfig : CachObject {
	std::int32_t level = 0;            // the VIP level
	std::int32_t needCash = 0;         // total recharged cash needed to reach the level
	std::string desc;                  // message key of the privileges text (localizedDesc)
	std::int32_t pvePowerBuy = 0;      // purchases of the PvE power prop (prop type "HUIFU_PVE")
	std::int32_t pvpPowerBuy = 0;      // purchases of the PvP power prop (prop type "HUIFU_PVP")
	std::int32_t pveEliteBuy = 0;      // plays of one elite tollgate that may be bought
	std::int32_t pveCoinBuy = 0;       // plays of one gold tollgate that may be bought
	std::int32_t pveExpBuy = 0;        // plays of one exp tollgate that may be bought
	std::int32_t trainTimes = 0;       // attribute trainings that may be bought
	std::int32_t pveEndlessTimes = 0;  // continues of the endless challenge after a lost match that may be bought
	std::int32_t propCoinBuy = 0;      // purchases of the gold prop (prop type "GOLD")
	std::int32_t pvpArenaTimes = 0;    // arena challenges
	std::int32_t pvpArenaBuyTimes = 0; // arena challenges that may be bought
	bool friendsMultiPraise = false;   // the friends screen praises all friends with one request
	bool friendsMultiThanks = false;   // the friend messages screen thanks all with one request
	std::int32_t propSweepNumber = 0;
	double middleAuctionAddition = 0; // added to the price addition of a level-2 auction
	double highAuctionAddition = 0;   // added to the price addition of a level-3 auction
	std::int32_t rewardPrice = 0;
	std::int64_t rewardId = 0;   // the level's VIP package
	bool signDay1Double = false; // day 1 of the sign-in round pays double from this level
	bool signDay2Double = false;
	bool signDay3Double = false;
	bool signDay4Double = false;
	bool signDay5Double = false;
	bool signDay6Double = false;
	bool signDay7Double = false;
	std::int32_t tiwuMaxTimes = 0;            // tiwu purchases of devil training
	std::int32_t devilTrainContiuneTimes = 0; // continues of devil training
	std::int32_t consortiumTaskBuyTimes = 0;  // club tasks that may be bought on top of the club's task limit
	std::int32_t buyTrainerTimes = 0;         // purchases of a footballer article of the cash shop
	std::int32_t refreshQiutan = 0;           // refreshes of the scout list
	bool canDevilTrainFilter = false;
	bool canBuySweep = false;
	bool openAllFormation = false;
	std::int32_t endlessChallengeTimes = 0; // endless challenges per round
	std::int32_t endlessCashSweepLevel = 0; // most endless floors swept with cash
	std::int32_t endlessCoinSweepLevel = 0; // most endless floors swept with gold
	std::int32_t endlessSkipTimes = 0;      // VIP skips of an endless floor
	bool middleAuctionNoWait = false;       // a level-2 auction needs no waiting time
	bool highAuctionNoWait = false;         // a level-3 auction needs no waiting time
	bool openHighFans = false;              // the third (highest) fan action is open
	bool openMiddleLab = false;             // the second lab experiment is open
	bool openHighLab = false;               // the third lab experiment is open
	bool openBuyFund = false;               // the growth fund may be bought
	FIELDS(VipConfig, level, needCash, desc, pvePowerBuy, pvpPowerBuy, pveEliteBuy, pveCoinBuy, pveExpBuy, trainTimes,
		pveEndlessTimes, propCoinBuy, pvpArenaTimes, pvpArenaBuyTimes, friendsMultiPraise, friendsMultiThanks,
		propSweepNumber, middleAuctionAddition, highAuctionAddition, rewardPrice, rewardId, signDay1Double,
		signDay2Double, signDay3Double, signDay4Double, signDay5Double, signDay6Double, signDay7Double, tiwuMaxTimes,
		devilTrainContiuneTimes, consortiumTaskBuyTimes, buyTrainerTimes, refreshQiutan, canDevilTrainFilter,
		canBuySweep, openAllFormation, endlessChallengeTimes, endlessCashSweepLevel, endlessCoinSweepLevel,
		endlessSkipTimes, middleAuctionNoWait, highAuctionNoWait, openHighFans, openMiddleLab, openHighLab, openBuyFund)
	SIGNED(level, needCash, pvePowerBuy, pvpPowerBuy, pveEliteBuy, pveCoinBuy, pveExpBuy, trainTimes, pveEndlessTimes,
		propCoinBuy, pvpArenaTimes, pvpArenaBuyTimes, friendsMultiPraise, friendsMultiThanks, propSweepNumber,
		middleAuctionAddition, highAuctionAddition, rewardPrice, rewardId, signDay1Double, signDay2Double,
		signDay3Double, signDay4Double, signDay5Double, signDay6Double, signDay7Double, tiwuMaxTimes,
		devilTrainContiuneTimes, consortiumTaskBuyTimes, buyTrainerTimes, refreshQiutan, canDevilTrainFilter,
		canBuySweep, openAllFormation, endlessChallengeTimes, endlessCashSweepLevel, endlessCoinSweepLevel,
		endlessSkipTimes, middleAuctionNoWait, highAuctionNoWait, openHighFans, openMiddleLab, openHighLab, openBuyFund)
};
