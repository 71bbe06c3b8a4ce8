#include "game/net/responses/ContentLoad.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/ActivityDetails4LeadDao.h"
#include "game/data/activity/ActivityDetails4VipDiscountDao.h"
#include "game/data/activity/ActivityDetailsDao.h"
#include "game/data/competition/LeaguePhaseRewardDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/reward/RewardDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardDetailsRandomDao.h"
#include "game/data/social/NewsDao.h"
#include "game/net/Writes.h"

using engine::nextFrame;
using engine::Routine;

namespace {

// Notes which state of the server's tables is stored now.
template <class Version>
void setVersion(Version GameDataVersion::*member, Version value) {
	auto stored = DaoManager::gameDataVersionDao->getGameDataVersion();
	if (!stored) return;
	(*stored).*member = value;
	DaoManager::gameDataVersionDao->update(*stored);
}

} // namespace

Routine LoadRewardInfoResponse::responseSuccess() {
	co_await openTransaction();
	if (openTransactionSuccess) {
		Writes writes;
		writes.add(DaoManager::clearRewardData);
		writes.insert(DaoManager::rewardDao, data.rewards);
		writes.insert(DaoManager::rewardDetailDao, data.rewardDetails);
		writes.insert(DaoManager::rewardDetailsRandomDao, data.rewardDetailsRandoms);
		writes.add([this] { setVersion(&GameDataVersion::rewardVersion, data.rewardVersion); });
		co_await writes.run();
		commit();
	}
	co_await nextFrame();
}

Routine LoadActivityInfoResponse::responseSuccess() {
	co_await openTransaction();
	if (openTransactionSuccess) {
		Writes writes;
		writes.add(DaoManager::clearActivityData); // the league schedule too: the refresh of the player brings it back
		writes.insert(DaoManager::activityDao, data.activities);
		writes.insert(DaoManager::activityDetailsDao, data.activityDetails);
		writes.insert(DaoManager::activityDetails4VipDiscountDao, data.activityDetails4VipDiscount);
		writes.insert(DaoManager::activityDetails4LeadDao, data.activityDetails4Lead);
		writes.add([this] { DaoManager::rewardDao->insertForce(data.rewards); });
		writes.add([this] { DaoManager::rewardDetailDao->insertForce(data.rewardDetails); });
		writes.insert(DaoManager::leaguePhaseRewardDao, data.leaguePhaseRewards);
		writes.add([this] { setVersion(&GameDataVersion::activityVersion, data.activityVersion); });
		co_await writes.run();
		commit();
	}
	co_await nextFrame();
}

Routine ListNewsResponse::responseSuccess() {
	co_await openTransaction();
	if (!openTransactionSuccess) co_return;
	DaoManager::clearNewsData();
	DaoManager::newsDao->insert(data.news);
	setVersion(&GameDataVersion::newsVersion, std::int64_t{data.newsVersion});
	commit();
}
