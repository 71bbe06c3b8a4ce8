#include "game/net/responses/PlayerLoad.h"

#include "game/data/competition/LeagueDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/database/DaoManager.h"
#include "game/net/PlayerCopy.h"
#include "game/net/RequestController.h"

FIELDS_OF(LoadUserInfoResponseData, user, userLegendChapters, userLegendTollgates, userFootballers, userFormations,
	userSpalls, userProps, userEquipments, attackUserRankRecords, attackUserArenaRecords, consortiumEverydayRewards,
	userVipRecords, illustratedHandbooks, userMails, userConsortiumTasks, userAchievements, userTutorials,
	userActivityDetails, userOnlineRewards, userSignRewardView, userDailyTaskReward, endlessRedPointResult,
	userAuctions, userCashShopItems, userActivityRecords, userDevilTrains, userActivityDetails4Daily,
	userActivityDetails4Equipment, userGrowthFundDetails, userWelfares, userYuanfenStones, userEvents, userBuffs,
	userRolls, userBetRecords, userLeagueRecords, version)

using engine::nextFrame;
using engine::Routine;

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
		PlayerCopy::miss(); // the next full load brings the leagues again
	co_await nextFrame();
}
