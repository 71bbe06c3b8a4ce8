#pragma once

#include "game/data/activity/UserActivityDetails.h"
#include "game/data/activity/UserActivityDetails4Daily.h"
#include "game/data/activity/UserActivityDetails4Equipment.h"
#include "game/data/activity/UserActivityRecord.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/campaign/UserLegendChapter.h"
#include "game/data/campaign/UserLegendTollgate.h"
#include "game/data/club/AuctionDataView.h"
#include "game/data/club/ConsortiumEverydayReward.h"
#include "game/data/club/UserConsortiumTask.h"
#include "game/data/competition/League.h"
#include "game/data/competition/UserArenaRecord.h"
#include "game/data/competition/UserBetRecord.h"
#include "game/data/competition/UserLeagueRecord.h"
#include "game/data/competition/UserRankRecord.h"
#include "game/data/config/GameData.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/event/UserEvent.h"
#include "game/data/growth/UserDevilTrain.h"
#include "game/data/growth/UserRoll.h"
#include "game/data/player/User.h"
#include "game/data/player/UserBuff.h"
#include "game/data/player/UserTutorial.h"
#include "game/data/player/UserVipRecord.h"
#include "game/data/shop/GrowthFund.h"
#include "game/data/shop/UserCashShopItem.h"
#include "game/data/shop/UserGrowthFundDetail.h"
#include "game/data/shop/UserProp.h"
#include "game/data/shop/UserWelfare.h"
#include "game/data/social/UserMail.h"
#include "game/data/squad/IllustratedHandbook.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFormation.h"
#include "game/data/squad/UserSpall.h"
#include "game/data/task/UserAchievement.h"
#include "game/data/task/UserDailyTaskReward.h"
#include "game/data/task/UserMonthSignReward.h"
#include "game/data/task/UserOnlineReward.h"
#include "game/data/task/UserWeekSignReward.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// The player's own data: all of it, or what has changed since.

struct UserSignRewardView {
	std::vector<UserWeekSignReward> userWeekSignRewards;
	std::vector<UserMonthSignReward> userMonthSignRewards;
	FIELDS(UserSignRewardView, userWeekSignRewards, userMonthSignRewards)
};

struct LoadUserInfoResponseData {
	std::optional<User> user; // required
	std::vector<UserLegendChapter> userLegendChapters;
	std::vector<UserLegendTollgate> userLegendTollgates;
	std::vector<UserFootballer> userFootballers;
	std::vector<UserFormation> userFormations;
	std::vector<UserSpall> userSpalls;
	std::vector<UserProp> userProps;
	std::vector<UserEquipment> userEquipments;
	std::vector<UserRankRecord> attackUserRankRecords; // matches that others began
	std::vector<UserArenaRecord> attackUserArenaRecords;
	std::vector<ConsortiumEverydayReward> consortiumEverydayRewards;
	std::vector<UserVipRecord> userVipRecords;
	std::vector<IllustratedHandbook> illustratedHandbooks;
	std::vector<UserMail> userMails;
	std::vector<UserConsortiumTask> userConsortiumTasks;
	std::vector<UserAchievement> userAchievements;
	std::vector<UserTutorial> userTutorials;
	std::vector<UserActivityDetails> userActivityDetails;
	std::vector<UserOnlineReward> userOnlineRewards;
	UserSignRewardView userSignRewardView;
	std::optional<UserDailyTaskReward> userDailyTaskReward;
	std::optional<EndlessRedPointResult> endlessRedPointResult;
	std::vector<AuctionDataView> userAuctions;
	std::vector<UserCashShopItem> userCashShopItems;
	std::vector<UserActivityRecord> userActivityRecords;
	std::vector<UserDevilTrain> userDevilTrains;
	std::vector<UserActivityDetails4Daily> userActivityDetails4Daily;
	std::vector<UserActivityDetails4Equipment> userActivityDetails4Equipment;
	std::vector<UserGrowthFundDetail> userGrowthFundDetails;
	std::vector<UserWelfare> userWelfares;
	std::vector<UserYuanfenStone> userYuanfenStones;
	std::vector<UserEvent> userEvents;
	std::vector<UserBuff> userBuffs;
	std::vector<UserRoll> userRolls;
	std::vector<UserBetRecord> userBetRecords;
	std::vector<UserLeagueRecord> userLeagueRecords;
	std::int32_t version = 0;
	FIELDS_APART(LoadUserInfoResponseData)
};
struct LoadUserInfoResponse : TypedResponse<LoadUserInfoResponseData> {
	engine::Routine responseSuccess() override; // in PlayerCopy.cpp
	bool isOvertaken = false;                   // it may be older than what is stored here, and was dropped
};

struct RefreshUserInfoResponseData {
	std::string systemTime;  // the server's clock, which the game's follows
	bool canZhiliao = false; // the day's healing is open
	bool lead = false;
	std::optional<DataChangeResponseData> changeResult;
	std::optional<GrowthFund> growthFund;
	std::vector<League> leagues;      // the whole schedule
	std::optional<GameData> gameData; // with the levels at which things open for this team
	FIELDS(RefreshUserInfoResponseData, systemTime, canZhiliao, lead, changeResult, growthFund, leagues, gameData)
};
struct RefreshUserInfoResponse : TypedResponse<RefreshUserInfoResponseData> {
	engine::Routine responseSuccess() override;
};
