#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A VIP level and what it allows. Counts are for one day.
struct VipConfig : CachObject {
	static constexpr std::int32_t DEFAULT_PROP_TYPE_COUNT = -1; // props that no level limits

	std::int32_t level = 0;
	std::int32_t needCash = 0;    // total cash to buy with money
	std::string desc;             // message key
	std::int32_t pvePowerBuy = 0; // power props of the two kinds
	std::int32_t pvpPowerBuy = 0;
	std::int32_t pveEliteBuy = 0; // plays of one tollgate of each kind
	std::int32_t pveCoinBuy = 0;
	std::int32_t pveExpBuy = 0;
	std::int32_t trainTimes = 0;       // trainings
	std::int32_t pveEndlessTimes = 0;  // second chances in the endless challenge
	std::int32_t propCoinBuy = 0;      // coin props
	std::int32_t pvpArenaTimes = 0;    // arena matches
	std::int32_t pvpArenaBuyTimes = 0; // and how many more can be bought
	bool friendsMultiPraise = false;   // all friends at once
	bool friendsMultiThanks = false;
	std::int32_t propSweepNumber = 0;
	double middleAuctionAddition = 0; // what such an auction pays on top
	double highAuctionAddition = 0;
	std::int32_t rewardPrice = 0; // of the level's package
	std::int64_t rewardId = 0;
	// These days of a week of sign-ins pay double.
	bool signDay1Double = false;
	bool signDay2Double = false;
	bool signDay3Double = false;
	bool signDay4Double = false;
	bool signDay5Double = false;
	bool signDay6Double = false;
	bool signDay7Double = false;
	std::int32_t tiwuMaxTimes = 0;            // meditations to buy
	std::int32_t devilTrainContiuneTimes = 0; // second chances in devil training
	std::int32_t consortiumTaskBuyTimes = 0;
	std::int32_t buyTrainerTimes = 0; // footballers to buy in the cash shop
	std::int32_t refreshQiutan = 0;   // new stocks of the scouts' shop
	bool canDevilTrainFilter = false;
	bool canBuySweep = false; // tickets to finish a tollgate without a match
	bool openAllFormation = false;
	std::int32_t endlessChallengeTimes = 0; // rounds of the endless challenge
	std::int32_t endlessCashSweepLevel = 0; // highest floor that can be swept, for cash or for coins
	std::int32_t endlessCoinSweepLevel = 0;
	std::int32_t endlessSkipTimes = 0; // floors skipped
	// What opens at some level.
	bool middleAuctionNoWait = false;
	bool highAuctionNoWait = false;
	bool openHighFans = false;
	bool openMiddleLab = false;
	bool openHighLab = false;
	bool openBuyFund = false;
	FIELDS_APART(VipConfig)
	SIGNED(level, needCash, pvePowerBuy, pvpPowerBuy, pveEliteBuy, pveCoinBuy, pveExpBuy, trainTimes, pveEndlessTimes,
		propCoinBuy, pvpArenaTimes, pvpArenaBuyTimes, friendsMultiPraise, friendsMultiThanks, propSweepNumber,
		middleAuctionAddition, highAuctionAddition, rewardPrice, rewardId, signDay1Double, signDay2Double,
		signDay3Double, signDay4Double, signDay5Double, signDay6Double, signDay7Double, tiwuMaxTimes,
		devilTrainContiuneTimes, consortiumTaskBuyTimes, buyTrainerTimes, refreshQiutan, canDevilTrainFilter,
		canBuySweep, openAllFormation, endlessChallengeTimes, endlessCashSweepLevel, endlessCoinSweepLevel,
		endlessSkipTimes, middleAuctionNoWait, highAuctionNoWait, openHighFans, openMiddleLab, openHighLab, openBuyFund)

	// How many props of a type, or plays of a kind of tollgate, can be bought a day.
	std::int32_t getPropBuyCountByType(const std::string& type) const;
	std::int32_t getMaxBuyCountByTollgateType(const std::string& tollgateType) const;
	std::string localizedDesc() const { return localized(desc); }
};
