#include "game/net/responses/PlayerLoad.h"

#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerDataBehind.h"
#include "game/net/RequestController.h"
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

} // namespace

Routine LoadUserInfoResponse::responseSuccess() {
	if (!data.user) throw std::runtime_error("the player is missing");

	co_await openTransaction();
	if (!openTransactionSuccess) {
		PlayerDataBehind::set();
		co_await nextFrame();
		co_return;
	}
	const auto stored = DaoManager::userDao->currentUser();
	const bool isUnsent = Outbox::holdsSomething(); // the player has changed something meanwhile
	if (stored && stored->id == data.user->id && (isUnsent || PlayerDataBehind::hasMovedOn)) {
		isOvertaken = !isUnsent; // otherwise the player is loaded as soon as everything is sent
		commit();
		PlayerDataBehind::set();
		co_return;
	}
	DaoManager::clearUserData();
	co_await nextFrame();

	for (UserTutorial& tutorial : data.userTutorials) tutorial.userId = data.user->id; // they come without it
	Writes writes;
	writes.load(data);
	writes.add([this] { noteLastChapter(data.user->id); });
	co_await writes.run();

	commit();
	PlayerDataBehind::reset(*data.user);
	if (data.endlessRedPointResult) App::changeEndlessRedPoint(*data.endlessRedPointResult);
	co_await nextFrame();
}

Routine RefreshUserInfoResponse::responseSuccess() {
	co_await VHResponse::responseSuccess();
	if (openTransactionSuccess) co_await openTransaction(); // the change has closed its own
	if (openTransactionSuccess) {
		DaoManager::leagueDao->clearAndInsert(data.leagues);
		if (data.gameData) {
			DaoManager::gameDataDao->clear();
			DaoManager::gameDataDao->insert(*data.gameData);
		}
		co_await nextFrame();
		commit();
		RequestController::current().gameTablesChanged();
	} else
		PlayerDataBehind::set(); // the next full load brings the leagues again
	co_await nextFrame();
}
