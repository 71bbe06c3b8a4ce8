#include "game/net/responses/PlayerLoad.h"

#include "game/data/activity/UserActivityDetails4DailyDao.h"
#include "game/data/activity/UserActivityDetails4EquipmentDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/club/AuctionDataViewDao.h"
#include "game/data/club/ConsortiumEverydayRewardDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/competition/UserArenaRecordDao.h"
#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/competition/UserLeagueRecordDao.h"
#include "game/data/competition/UserRankRecordDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/event/UserEventDao.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/growth/UserRollDao.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/player/UserTutorialDao.h"
#include "game/data/player/UserVipRecordDao.h"
#include "game/data/shop/UserCashShopItemDao.h"
#include "game/data/shop/UserGrowthFundDetailDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/shop/UserWelfareDao.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/squad/IllustratedHandbookDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/data/squad/UserFormationDao.h"
#include "game/data/squad/UserSpallDao.h"
#include "game/data/task/UserAchievementDao.h"
#include "game/data/task/UserDailyTaskRewardDao.h"
#include "game/data/task/UserMonthSignRewardDao.h"
#include "game/data/task/UserOnlineRewardDao.h"
#include "game/data/task/UserWeekSignRewardDao.h"
#include "game/net/PlayerDataBehind.h"
#include "game/net/Writes.h"

#include <stdexcept>

FIELDS_OF(LoadUserInfoResponseData, user, userLegendChapters, userLegendTollgates, userFootballers, userFormations,
	userSpalls, userProps, userEquipments, attackUserRankRecords, attackUserArenaRecords, consortiumEverydayRewards,
	userVipRecords, illustratedHandbooks, userMails, userConsortiumTasks, userAchievements, userTutorials,
	userActivityDetails, userOnlineRewards, userSignRewardView, userDailyTaskReward, endlessRedPointResult,
	userAuctions, userCashShopItems, userActivityRecords, userDevilTrains, userActivityDetails4Daily,
	userActivityDetails4Equipment, userGrowthFundDetails, userWelfares, userYuanfenStones, userEvents, userBuffs,
	userRolls, userBetRecords, userLeagueRecords, version)

using engine::nextFrame;
using engine::Routine;

namespace {

void noteLastChapter(std::int64_t userId) {
	if (const auto chapter = DaoManager::userLegendChapterDao->getLastUserChapter())
		DaoManager::chapterRecordDao->insertOrUpdate(userId, chapter->chapterIndex);
}

Writes writesOf(const LoadUserInfoResponseData& data) {
	Writes writes;
	writes.insert(DaoManager::userDao, data.user);
	writes.insert(DaoManager::userLegendChapterDao, data.userLegendChapters);
	writes.insert(DaoManager::userLegendTollgateDao, data.userLegendTollgates);
	writes.insert(DaoManager::userFootballerDao, data.userFootballers);
	writes.insert(DaoManager::userFormationDao, data.userFormations);
	writes.insert(DaoManager::userSpallDao, data.userSpalls);
	writes.insert(DaoManager::userPropDao, data.userProps);
	writes.insert(DaoManager::userEquipmentDao, data.userEquipments);
	writes.insert(DaoManager::userRankRecordDao, data.attackUserRankRecords);
	writes.insert(DaoManager::userArenaRecordDao, data.attackUserArenaRecords);
	writes.insert(DaoManager::consortiumEverydayRewardDao, data.consortiumEverydayRewards);
	writes.insert(DaoManager::userVipRecordDao, data.userVipRecords);
	writes.insert(DaoManager::illustratedHandbookDao, data.illustratedHandbooks);
	writes.insert(DaoManager::userMailDao, data.userMails);
	writes.insert(DaoManager::userConsortiumTaskDao, data.userConsortiumTasks);
	writes.insert(DaoManager::userAchievementDao, data.userAchievements);
	writes.add([&data] { DaoManager::userTutorialDao->insert(data.userTutorials, data.user->id); });
	writes.insert(DaoManager::userActivityDetailsDao, data.userActivityDetails);
	writes.insert(DaoManager::userOnlineRewardDao, data.userOnlineRewards);
	writes.insert(DaoManager::userWeekSignRewardDao, data.userSignRewardView.userWeekSignRewards);
	writes.insert(DaoManager::userMonthSignRewardDao, data.userSignRewardView.userMonthSignRewards);
	if (data.userDailyTaskReward)
		writes.add([&data] { DaoManager::userDailyTaskRewardDao->changeOrUpdate(*data.userDailyTaskReward); });
	writes.insert(DaoManager::auctionDataViewDao, data.userAuctions);
	writes.insert(DaoManager::userCashShopItemDao, data.userCashShopItems);
	writes.insert(DaoManager::userActivityRecordDao, data.userActivityRecords);
	writes.insert(DaoManager::userDevilTrainDao, data.userDevilTrains);
	writes.insert(DaoManager::userActivityDetails4DailyDao, data.userActivityDetails4Daily);
	writes.insert(DaoManager::userActivityDetails4EquipmentDao, data.userActivityDetails4Equipment);
	writes.add([&data] { noteLastChapter(data.user->id); });
	writes.insert(DaoManager::userGrowthFundDetailDao, data.userGrowthFundDetails);
	writes.insert(DaoManager::userWelfareDao, data.userWelfares);
	writes.insert(DaoManager::userYuanfenStoneDao, data.userYuanfenStones);
	writes.insert(DaoManager::userEventDao, data.userEvents);
	writes.insert(DaoManager::userBuffDao, data.userBuffs);
	writes.insert(DaoManager::userRollDao, data.userRolls);
	writes.insert(DaoManager::userBetRecordDao, data.userBetRecords);
	writes.insert(DaoManager::userLeagueRecordDao, data.userLeagueRecords);
	return writes;
}

} // namespace

Routine LoadUserInfoResponse::responseSuccess() {
	if (!data.user) throw std::runtime_error("the player is missing");

	co_await openTransaction();
	if (!openTransactionSuccess) {
		PlayerDataBehind::set();
		co_await nextFrame();
		co_return;
	}
	DaoManager::clearUserData();
	co_await nextFrame();

	const Writes writes = writesOf(data);
	co_await writes.run();

	commit();
	PlayerDataBehind::reset();
	if (data.endlessRedPointResult) App::changeEndlessRedPoint(*data.endlessRedPointResult);
	co_await nextFrame();
}

Routine RefreshUserInfoResponse::responseSuccess() {
	co_await VHResponse::responseSuccess();
	if (openTransactionSuccess) co_await openTransaction(); // the change has closed its own
	if (openTransactionSuccess) {
		DaoManager::leagueDao->clearAndInsert(data.leagues);
		co_await nextFrame();
		commit();
	} else
		PlayerDataBehind::set(); // the next full load brings the leagues again
	co_await nextFrame();
}
