#include "game/net/VHResponse.h"

#include "game/data/activity/UserActivityDetails4DailyDao.h"
#include "game/data/activity/UserActivityDetails4EquipmentDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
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
#include "game/data/time/GameTime.h"
#include "game/net/DataLoads.h"
#include "game/net/PlayerDataBehind.h"
#include "game/net/RequestController.h"
#include "game/net/Writes.h"
#include "game/net/responses/DataChange.h"

#include <stdexcept>
#include <string>

using engine::nextFrame;
using engine::Routine;

namespace {

// Everything but the player's own row.
Writes writesOf(const DataChangeResponseData& data) {
	const ChangeData& add = *data.add;
	const ChangeData& update = *data.update;
	const ChangeData& delete_ = *data.delete_;
	Writes writes;

	writes.insert(DaoManager::userFootballerDao, add.userFootballer);
	writes.insert(DaoManager::userLegendChapterDao, add.userLegendChapter);
	writes.insert(DaoManager::userLegendTollgateDao, add.userLegendTollgate);
	writes.insert(DaoManager::userSpallDao, add.userSpalls);
	writes.insert(DaoManager::userPropDao, add.userProps);
	writes.insert(DaoManager::userEquipmentDao, add.userEquipments);
	writes.insert(DaoManager::userRankRecordDao, add.attackUserRankRecords);
	writes.insert(DaoManager::userArenaRecordDao, add.attackUserArenaRecords);
	writes.insert(DaoManager::userFormationDao, add.userFormations);
	writes.insert(DaoManager::illustratedHandbookDao, add.illustratedHandbooks);
	writes.insert(DaoManager::userMailDao, add.userMails);
	writes.insert(DaoManager::userConsortiumTaskDao, add.userConsortiumTasks);
	writes.insert(DaoManager::userActivityDetailsDao, add.userActivityDetails);
	writes.insert(DaoManager::userCashShopItemDao, add.userCashShopItems);
	writes.insert(DaoManager::userDevilTrainDao, add.userDevilTrains);
	writes.insert(DaoManager::userActivityRecordDao, add.userActivityRecords);
	writes.insert(DaoManager::userActivityDetails4DailyDao, add.userActivityDetails4Daily);
	writes.insert(DaoManager::userActivityDetails4EquipmentDao, add.userActivityDetails4Equipments);
	writes.insert(DaoManager::userYuanfenStoneDao, add.userYuanfenStones);
	writes.insert(DaoManager::userEventDao, add.userEvents);
	writes.insert(DaoManager::userBuffDao, add.userBuffs);
	writes.insert(DaoManager::userRollDao, add.userRolls);
	writes.insert(DaoManager::userBetRecordDao, add.userBetRecords);
	writes.insert(DaoManager::userLeagueRecordDao, add.userLeagueRecords);

	writes.update(DaoManager::userFootballerDao, update.userFootballer);
	writes.update(DaoManager::userLegendChapterDao, update.userLegendChapter);
	writes.update(DaoManager::userLegendTollgateDao, update.userLegendTollgate);
	writes.update(DaoManager::userSpallDao, update.userSpalls);
	writes.update(DaoManager::userPropDao, update.userProps);
	writes.update(DaoManager::userEquipmentDao, update.userEquipments);
	writes.update(DaoManager::userMailDao, update.userMails);
	writes.update(DaoManager::userConsortiumTaskDao, update.userConsortiumTasks);
	writes.update(DaoManager::userAchievementDao, update.userAchievements);
	writes.update(DaoManager::userActivityDetailsDao, update.userActivityDetails);
	writes.update(DaoManager::userOnlineRewardDao, update.userOnlineRewards);
	writes.update(DaoManager::userWeekSignRewardDao, update.userWeekSignRewards);
	writes.update(DaoManager::userMonthSignRewardDao, update.userMonthSignRewards);
	if (update.userDailyTaskReward)
		writes.add([&] { DaoManager::userDailyTaskRewardDao->changeOrUpdate(*update.userDailyTaskReward); });
	writes.update(DaoManager::userCashShopItemDao, update.userCashShopItems);
	if (update.endlessRedPointResult) writes.add([&] { App::changeEndlessRedPoint(*update.endlessRedPointResult); });
	writes.update(DaoManager::userDevilTrainDao, update.userDevilTrains);
	writes.update(DaoManager::userActivityDetails4DailyDao, update.userActivityDetails4Daily);
	writes.update(DaoManager::userActivityDetails4EquipmentDao, update.userActivityDetails4Equipments);
	writes.update(DaoManager::userGrowthFundDetailDao, update.userGrowthFundDetails);
	writes.update(DaoManager::userWelfareDao, update.userWelfares);
	writes.update(DaoManager::userYuanfenStoneDao, update.userYuanfenStones);
	writes.update(DaoManager::userRankRecordDao, update.attackUserRankRecords);
	writes.update(DaoManager::userArenaRecordDao, update.attackUserArenaRecords);
	writes.update(DaoManager::userEventDao, update.userEvents);
	writes.update(DaoManager::userBuffDao, update.userBuffs);
	writes.update(DaoManager::userRollDao, update.userRolls);
	writes.update(DaoManager::userLeagueRecordDao, update.userLeagueRecords);

	writes.remove(DaoManager::userFootballerDao, delete_.userFootballer);
	writes.remove(DaoManager::userEquipmentDao, delete_.userEquipments);
	writes.remove(DaoManager::userMailDao, delete_.userMails);
	writes.remove(DaoManager::userDevilTrainDao, delete_.userDevilTrains);
	writes.remove(DaoManager::userYuanfenStoneDao, delete_.userYuanfenStones);
	writes.remove(DaoManager::userEventDao, delete_.userEvents);
	writes.remove(DaoManager::userBuffDao, delete_.userBuffs);
	writes.remove(DaoManager::userRollDao, delete_.userRolls);
	return writes;
}

// A load may find out itself that something is old. It has to end before another one starts.
class LoadingAnew {
public:
	LoadingAnew() { underWay = true; }
	~LoadingAnew() { underWay = false; }
	static inline bool underWay = false;
};

void storeUser(User& user, const std::optional<User>& stored) {
	if (stored) {
		user.version = DataLoads::counted(stored->version, 1); // counts the changes that were stored here
		DaoManager::userDao->update(user);
	} else {
		DaoManager::userDao->remove(user); // one that was changed outside the game
		DaoManager::userDao->insert(user);
	}
	GameTime::instance().refreshGameTime(static_cast<double>(user.increasePvePowerTime),
		static_cast<double>(user.increasePvpPowerTime), static_cast<double>(user.nextPrimarySecond),
		static_cast<double>(user.nextMiddleSecond), static_cast<double>(user.nextSeniorSecond));
}

Routine loadAnew(DataLoads::Load due, bool newsAreDue, ServerVersions server) {
	const LoadingAnew loading;
	if (due != DataLoads::Load::Refresh) co_await DataLoads::run(due, server);
	if (newsAreDue) co_await DataLoads::loadNewsData();
}

} // namespace

Routine VHResponse::parserDataChange(DataChangeResponseData& data) {
	if (!data.isComplete()) throw std::runtime_error("a part of the change is missing");
	User& user = *data.user;

	co_await openTransaction();
	if (!openTransactionSuccess) {
		PlayerDataBehind::set();
		co_await nextFrame();
		co_return;
	}
	const std::optional<User> stored = DaoManager::userDao->currentUser();
	const ServerVersions server = ServerVersions::of(user, user.id);
	const DataLoads::Load due = DataLoads::due(server); // before the player's own version is counted on
	const bool newsAreDue = DataLoads::newsAreDue(server);
	co_await nextFrame();

	storeUser(user, stored);
	co_await nextFrame();

	const Writes writes = writesOf(data);
	co_await writes.run();

	if (const auto chapter = DaoManager::userLegendChapterDao->getLastUserChapter())
		DaoManager::chapterRecordDao->insertOrUpdate(user.id, chapter->chapterIndex);
	co_await nextFrame();

	commit();
	co_await nextFrame();

	if (!LoadingAnew::underWay) co_await loadAnew(due, newsAreDue, server);

	RequestController::current().playerDataChanged();
	co_await nextFrame();
}
