#pragma once

#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/reward/CodeRewardDetail.h"
#include "game/data/reward/RewardResult.h"
#include "game/data/shop/GrowthFund.h"
#include "game/data/shop/QiutanActivityReward.h"
#include "game/data/shop/UserProp.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserSpall.h"
#include "game/data/task/UserDailyTaskReward.h"
#include "game/data/task/UserMonthSignReward.h"
#include "game/data/task/UserWeekSignReward.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <vector>

// Daily tasks, achievements, signing in, the growth fund and the scout's shop.

// One task of one day.
struct UserDailyTask {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t dateNum = 0;     // the day
	std::int32_t index = 0;       // place in the day's list
	std::int64_t dailyTaskId = 0; // what is to be done, in the table DailyTask
	std::int32_t doneTarget = 0;  // how much of it is done
	bool finish = false;
	FIELDS(UserDailyTask, id, userId, dateNum, index, dailyTaskId, doneTarget, finish)
};

struct DailyTaskHomeResponseData {
	std::optional<UserDailyTaskReward> userDailyTaskReward;
	std::vector<UserDailyTask> userDailyTasks;
	FIELDS(DailyTaskHomeResponseData, userDailyTaskReward, userDailyTasks)
};
struct DailyTaskHomeResponse : TypedResponse<DailyTaskHomeResponseData> {};

struct DailyTaskRewardResponseData {
	std::optional<UserDailyTaskReward> userDailyTaskReward;
	std::vector<std::int64_t> rewardIds; // received
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(DailyTaskRewardResponseData, userDailyTaskReward, rewardIds, changeResult)
};
struct DailyTaskRewardResponse : TypedResponse<DailyTaskRewardResponseData> {};

struct ReceiveAchievementRewardResponseData {
	std::optional<DataChangeResponseData> changeResult;
	RewardResult rewardResult;
	FIELDS(ReceiveAchievementRewardResponseData, changeResult, rewardResult)
};
struct ReceiveAchievementRewardResponse : TypedResponse<ReceiveAchievementRewardResponseData> {};

// After a meditation of the devil training.
struct ReceiveTiwuRewardResponseData {
	std::optional<DataChangeResponseData> changeResult;
	RewardResult rewardResult;
	FIELDS(ReceiveTiwuRewardResponseData, changeResult, rewardResult)
};
struct ReceiveTiwuRewardResponse : TypedResponse<ReceiveTiwuRewardResponseData> {};

// One day of the current round of signing in.
struct UserSign {
	std::int64_t id = 0;
	std::int32_t round = 0;
	std::int32_t index = 0; // day of the round
	bool signed_ = false;
	std::int64_t rewardId = 0;
	FIELDS(UserSign, id, round, index, signed_, rewardId)
};

struct UserMonthSign {
	std::int64_t id = 0;
	std::int32_t signTimes = 0; // days signed this month
	FIELDS(UserMonthSign, id, signTimes)
};

struct LoadUserSignInfoData {
	std::vector<UserSign> userSigns;
	UserMonthSign userMonthSign;
	std::vector<UserWeekSignReward> userWeekSignRewards;
	std::vector<UserMonthSignReward> userMonthSignRewards;
	std::int32_t currentRoundDay = 0;         // today's index in userSigns
	std::int32_t currentContinueSignDays = 0; // signed in a row
	FIELDS(LoadUserSignInfoData, userSigns, userMonthSign, userWeekSignRewards, userMonthSignRewards, currentRoundDay,
		currentContinueSignDays)
};
struct LoadUserSignInfoResponse : TypedResponse<LoadUserSignInfoData> {};

struct GrowthFundHomeResponseData {
	std::optional<GrowthFund> growthFund;
	FIELDS(GrowthFundHomeResponseData, growthFund)
};
struct GrowthFundHomeResponse : TypedResponse<GrowthFundHomeResponseData> {};

struct LoadQiutanShopResponseData {
	std::int64_t activityId = 0;      // whose offer this is
	std::int64_t nextRefreshTime = 0; // in seconds
	std::vector<QiutanActivityReward> qiutanActivityRewards;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(LoadQiutanShopResponseData, activityId, nextRefreshTime, qiutanActivityRewards, changeResult)
};
struct LoadQiutanShopResponse : TypedResponse<LoadQiutanShopResponseData> {
	engine::Routine responseSuccess() override; // another activity's offer replaces the stored one
};

struct ExchangeResponseData {
	std::vector<CodeRewardDetail> codeRewardDetails;
	FIELDS(ExchangeResponseData, codeRewardDetails)
};
struct ExchangeResponse : TypedResponse<ExchangeResponseData> {}; // of a gift code

// What a campaign match or sweep gave.
struct RewardResultResponseData {
	std::int32_t coin = 0;
	std::int32_t exp = 0; // of the team
	std::int32_t spirit = 0;
	std::int32_t popu = 0; // fragments that fit every card
	std::int32_t honorPoint = 0;
	std::int32_t cashCoin = 0;
	std::int32_t soul = 0;
	std::int32_t gongxian = 0;
	std::int32_t extraCoin = 0; // on top of coin
	std::int32_t extraExp = 0;  // on top of exp
	std::vector<UserSpall> spalls;
	std::vector<UserFootballer> userFootballers;
	std::vector<UserProp> userProps;
	std::vector<UserEquipment> userEquipments;
	std::vector<UserYuanfenStone> userYuanfenStones;
	FIELDS(RewardResultResponseData, coin, exp, spirit, popu, honorPoint, cashCoin, soul, gongxian, extraCoin, extraExp,
		spalls, userFootballers, userProps, userEquipments, userYuanfenStones)
};
