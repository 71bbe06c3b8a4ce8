#pragma once

#include "game/data/activity/Activity.h"
#include "game/data/activity/ActivityDetails.h"
#include "game/data/activity/ActivityDetails4Lead.h"
#include "game/data/activity/ActivityDetails4VipDiscount.h"
#include "game/data/competition/LeaguePhaseReward.h"
#include "game/data/reward/Reward.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/reward/RewardDetailsRandom.h"
#include "game/data/social/News.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <vector>

// What the server changes more often than the game's tables: rewards, activities and news. Each has its own version.

struct LoadRewardInfoResponseData {
	std::int64_t gameDataVersion = 0;
	std::int64_t rewardVersion = 0;
	std::vector<Reward> rewards;
	std::vector<RewardDetail> rewardDetails;
	std::vector<RewardDetailsRandom> rewardDetailsRandoms;
	FIELDS(LoadRewardInfoResponseData, gameDataVersion, rewardVersion, rewards, rewardDetails, rewardDetailsRandoms)
};
struct LoadRewardInfoResponse : TypedResponse<LoadRewardInfoResponseData> {
	engine::Routine responseSuccess() override;
};

struct LoadActivityInfoResponseData {
	std::int64_t activityVersion = 0;
	std::vector<Activity> activities;
	std::vector<ActivityDetails> activityDetails;
	std::vector<ActivityDetails4VipDiscount> activityDetails4VipDiscount;
	std::vector<ActivityDetails4Lead> activityDetails4Lead;
	std::vector<Reward> rewards; // of the activities; they join the others
	std::vector<RewardDetail> rewardDetails;
	std::vector<LeaguePhaseReward> leaguePhaseRewards;
	FIELDS(LoadActivityInfoResponseData, activityVersion, activities, activityDetails, activityDetails4VipDiscount,
		activityDetails4Lead, rewards, rewardDetails, leaguePhaseRewards)
};
struct LoadActivityInfoResponse : TypedResponse<LoadActivityInfoResponseData> {
	engine::Routine responseSuccess() override;
};

struct ListNewsResponseData {
	std::vector<News> news;
	std::int32_t newsVersion = 0;
	FIELDS(ListNewsResponseData, news, newsVersion)
};
struct ListNewsResponse : TypedResponse<ListNewsResponseData> {
	engine::Routine responseSuccess() override;
};
