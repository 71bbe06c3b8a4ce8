#pragma once

#include "game/data/activity/Activity.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>
#include <vector>

// The player's own record, which comes with every change from the server.
struct User : CachObject {
	std::int64_t id = 0;
	std::int64_t gameCoin = 0;
	std::int64_t cashCoin = 0; // premium currency
	std::int64_t spirit = 0;   // fighting spirit, spent to level up footballers
	std::int64_t soul = 0;
	std::int64_t gongxian = 0;
	std::int64_t will = 0;
	std::int64_t popu = 0;
	std::int64_t exp = 0;             // team experience
	std::int32_t level = 0;           // team level
	std::int64_t version = 0;         // of this record: the count of changes that the game has applied
	std::int64_t gameDataVersion = 0; // the versions of the tables that the server has
	std::int64_t rewardVersion = 0;
	std::int64_t activityVersion = 0;
	std::int64_t newsVersion = 0;
	std::int64_t pvePower = 0; // spent on campaign matches
	std::int64_t pvpPower = 0; // spent on matches against other teams
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int32_t formationId = 0;              // the formation in use
	std::int32_t packageSize = 0;              // of the footballer bag
	std::int32_t extraPackageSizeBuyTimes = 0; // bag enlargements bought
	bool canPrimaryRecruit = false;            // a free recruit is available, like the next two
	bool canMiddleRecruit = false;
	bool canSeniorRecruit = false;
	std::int64_t increasePvePowerTime = 0; // seconds until the next point
	std::int64_t increasePvpPowerTime = 0;
	std::int64_t nextPrimarySecond = 0; // seconds until the next free one
	std::int64_t nextMiddleSecond = 0;
	std::int64_t nextSeniorSecond = 0;
	std::int32_t todayTrainedCount = 0;
	std::int32_t todayBuyTrainCount = 0;
	std::int32_t totalFightCapacity = 0;
	std::int64_t honorPoint = 0;
	std::int32_t businessLevel = 0;
	std::int32_t fanActivityCountToday = 0;
	std::int32_t fanLevel = 0;
	std::int64_t fanExp = 0;
	bool hasReceiveConsortiumReward = false; // today's money from the sponsors was collected
	std::int64_t rechargeCount = 0;          // cash bought with money
	std::int32_t vipLevel = 0;
	std::int32_t synthetizeValue = 0;
	bool friendUpdate = false;               // there is news about friends
	bool receiveFirstRechargeReward = false; // the first-purchase reward was collected
	std::int64_t loginDays = 0;              // days logged in, for the seven-day login reward
	std::string loginRewardReceive;          // "1_1_0_0_0_0_0": a "0" for each day not collected
	std::string platform;
	bool signedToday = false;
	std::int32_t todayConsortiumTaskBuyTimes = 0;
	std::int32_t todayRefreshQiutanTimes = 0; // scout refreshes today
	std::int32_t singleSeniorRecruitTimes = 0;
	std::int32_t todayDevilTrainCount = 0;
	std::int32_t todayTiwuCount = 0;
	std::int32_t todayDevilTrainContinueCount = 0; // second chances in devil training today
	std::int32_t todayBuyTiwuCount = 0;
	bool buyedFund = false; // the growth fund was bought
	bool piantou = false;   // the opening story was seen
	std::vector<Activity> activities;
	FIELDS_APART(User)
	UNSTORED(gameDataVersion, rewardVersion, activityVersion, newsVersion)
	SIGNED(id, gameCoin, cashCoin, exp, level, version, pvePower, pvpPower, teamName, icon, iconBg, formationId, spirit,
		soul, gongxian, popu, packageSize, extraPackageSizeBuyTimes, canPrimaryRecruit, canMiddleRecruit,
		canSeniorRecruit, todayTrainedCount, todayBuyTrainCount, totalFightCapacity, honorPoint, businessLevel,
		fanActivityCountToday, fanLevel, fanExp, increasePvePowerTime, increasePvpPowerTime, nextPrimarySecond,
		nextMiddleSecond, nextSeniorSecond, hasReceiveConsortiumReward, rechargeCount, vipLevel, synthetizeValue,
		friendUpdate, receiveFirstRechargeReward, loginDays, loginRewardReceive, platform, signedToday,
		todayConsortiumTaskBuyTimes, todayRefreshQiutanTimes, singleSeniorRecruitTimes, todayDevilTrainCount,
		todayTiwuCount, todayDevilTrainContinueCount, todayBuyTiwuCount, buyedFund)

	static constexpr std::int64_t MAX_PVE_POWER = 120; // where the powers stop growing by themselves
	static constexpr std::int64_t MAX_PVP_POWER = 120;
	static constexpr char LOGIN_REWARD_RECEIVE_SEPERATOR = '_';
	static constexpr const char* LOGIN_REWARD_UNRECEIVED_STRING = "0";
	static constexpr const char* PLATFORM_VH = "VH";

	void autoIncreasePvePower() {
		if (pvePower < MAX_PVE_POWER) ++pvePower;
	}
	void autoIncreasePvpPower() {
		if (pvpPower < MAX_PVP_POWER) ++pvpPower;
	}
	double estimateFullPvePowerMills() const; // milliseconds until that power is full
	double estimateFullPvPPowerMills() const;

	bool isRecharged() const { return rechargeCount > 0; }
	// Some of the first seven days' rewards are still uncollected.
	bool isShowSevenDayLoginReward() const;
	// One of them can be collected now.
	bool isSomeLoginDaysRewardsFinishedButUnreceived() const;
};
