#include "game/net/responses/DataChange.h"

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

FIELDS_OF(DataChangeResponseData, user, add, delete_, update)

FIELDS_OF(ChangeData, userFootballer, userLegendChapter, userLegendTollgate, userSpalls, userProps, userEquipments,
	attackUserRankRecords, attackUserArenaRecords, userFormations, illustratedHandbooks, userMails, userConsortiumTasks,
	userAchievements, userActivityDetails, userOnlineRewards, userWeekSignRewards, userMonthSignRewards,
	userDailyTaskReward, endlessRedPointResult, userCashShopItems, userDevilTrains, userActivityRecords,
	userActivityDetails4Daily, userActivityDetails4Equipments, userGrowthFundDetails, userWelfares, userYuanfenStones,
	userEvents, userBuffs, userRolls, userBetRecords, userLeagueRecords)

DataChangeResponseData::DataChangeResponseData(const User& user)
	: user(user), add(std::in_place), delete_(std::in_place), update(std::in_place) {}
