#pragma once

#include "game/data/App.h"
#include "game/data/activity/UserActivityDetails.h"
#include "game/data/activity/UserActivityDetails4Daily.h"
#include "game/data/activity/UserActivityDetails4Equipment.h"
#include "game/data/activity/UserActivityRecord.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/campaign/UserLegendChapter.h"
#include "game/data/campaign/UserLegendTollgate.h"
#include "game/data/club/UserConsortiumTask.h"
#include "game/data/competition/UserArenaRecord.h"
#include "game/data/competition/UserBetRecord.h"
#include "game/data/competition/UserLeagueRecord.h"
#include "game/data/competition/UserRankRecord.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/event/UserEvent.h"
#include "game/data/growth/UserDevilTrain.h"
#include "game/data/growth/UserRoll.h"
#include "game/data/player/User.h"
#include "game/data/player/UserBuff.h"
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

#include <optional>
#include <vector>

// The player's records that one operation of the server added, changed or removed. A kind that it left alone is absent.
struct ChangeData {
	template <class Record>
	using Rows = std::optional<std::vector<Record>>;

	Rows<UserFootballer> userFootballer;
	Rows<UserLegendChapter> userLegendChapter;
	Rows<UserLegendTollgate> userLegendTollgate;
	Rows<UserSpall> userSpalls;
	Rows<UserProp> userProps;
	Rows<UserEquipment> userEquipments;
	Rows<UserRankRecord> attackUserRankRecords;
	Rows<UserArenaRecord> attackUserArenaRecords;
	Rows<UserFormation> userFormations;
	Rows<IllustratedHandbook> illustratedHandbooks;
	Rows<UserMail> userMails;
	Rows<UserConsortiumTask> userConsortiumTasks;
	Rows<UserAchievement> userAchievements;
	Rows<UserActivityDetails> userActivityDetails;
	Rows<UserOnlineReward> userOnlineRewards;
	Rows<UserWeekSignReward> userWeekSignRewards;
	Rows<UserMonthSignReward> userMonthSignRewards;
	std::optional<UserDailyTaskReward> userDailyTaskReward;
	std::optional<EndlessRedPointResult> endlessRedPointResult;
	Rows<UserCashShopItem> userCashShopItems;
	Rows<UserDevilTrain> userDevilTrains;
	Rows<UserActivityRecord> userActivityRecords;
	Rows<UserActivityDetails4Daily> userActivityDetails4Daily;
	Rows<UserActivityDetails4Equipment> userActivityDetails4Equipments;
	Rows<UserGrowthFundDetail> userGrowthFundDetails;
	Rows<UserWelfare> userWelfares;
	Rows<UserYuanfenStone> userYuanfenStones;
	Rows<UserEvent> userEvents;
	Rows<UserBuff> userBuffs;
	Rows<UserRoll> userRolls;
	Rows<UserBetRecord> userBetRecords;
	Rows<UserLeagueRecord> userLeagueRecords;
	FIELDS_APART(ChangeData)
};

// How an operation changed the player's data. All four members have to be there, or nothing of it is stored.
struct DataChangeResponseData {
	std::optional<User> user; // the whole row after the operation
	std::optional<ChangeData> add;
	std::optional<ChangeData> delete_;
	std::optional<ChangeData> update;
	FIELDS_APART(DataChangeResponseData)
	// Only the player's own record has changed.
	explicit DataChangeResponseData(const User& user);

	bool isComplete() const { return user && add && delete_ && update; }
};
