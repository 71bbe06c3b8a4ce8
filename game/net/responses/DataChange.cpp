#include "game/net/responses/DataChange.h"

FIELDS_OF(DataChangeResponseData, user, add, delete_, update)

FIELDS_OF(ChangeData, userFootballer, userLegendChapter, userLegendTollgate, userSpalls, userProps, userEquipments,
	attackUserRankRecords, attackUserArenaRecords, userFormations, illustratedHandbooks, userMails, userConsortiumTasks,
	userAchievements, userActivityDetails, userOnlineRewards, userWeekSignRewards, userMonthSignRewards,
	userDailyTaskReward, endlessRedPointResult, userCashShopItems, userDevilTrains, userActivityRecords,
	userActivityDetails4Daily, userActivityDetails4Equipments, userGrowthFundDetails, userWelfares, userYuanfenStones,
	userEvents, userBuffs, userRolls, userBetRecords, userLeagueRecords)

DataChangeResponseData::DataChangeResponseData(const User& user)
	: user(user), add(std::in_place), delete_(std::in_place), update(std::in_place) {}
