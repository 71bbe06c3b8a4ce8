#pragma once

#include "engine/reflect/Fields.h"
#include "game/data/App.h"

#include <optional>
#include <vector>

struct IllustratedHandbook;
struct User;
struct UserAchievement;
struct UserActivityDetails;
struct UserActivityDetails4Daily;
struct UserActivityDetails4Equipment;
struct UserActivityRecord;
struct UserArenaRecord;
struct UserBetRecord;
struct UserBuff;
struct UserCashShopItem;
struct UserConsortiumTask;
struct UserDailyTaskReward;
struct UserDevilTrain;
struct UserEquipment;
struct UserEvent;
struct UserFootballer;
struct UserFormation;
struct UserGrowthFundDetail;
struct UserLeagueRecord;
struct UserLegendChapter;
struct UserLegendTollgate;
struct UserMail;
struct UserMonthSignReward;
struct UserOnlineReward;
struct UserProp;
struct UserRankRecord;
struct UserRoll;
struct UserSpall;
struct UserWeekSignReward;
struct UserWelfare;
struct UserYuanfenStone;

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
	engine::Apart<UserDailyTaskReward> userDailyTaskReward;
	engine::Apart<EndlessRedPointResult> endlessRedPointResult;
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
	engine::Apart<User> user; // the whole row after the operation
	std::optional<ChangeData> add;
	std::optional<ChangeData> delete_;
	std::optional<ChangeData> update;
	FIELDS_APART(DataChangeResponseData)
	// Only the player's own record has changed.
	explicit DataChangeResponseData(const User& user);

	bool isComplete() const { return user && add && delete_ && update; }
};
