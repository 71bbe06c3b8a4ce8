#include "game/net/responses/ContentLoad.h"

#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/reward/RewardDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/social/NewsDao.h"
#include "game/net/Writes.h"

#include <utility>

using engine::nextFrame;
using engine::Routine;

namespace {

// Notes which version of the server's tables is stored now.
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
		writes.load(data);
		writes.add([this] { setVersion(&GameDataVersion::rewardVersion, data.rewardVersion); });
		co_await writes.run();
		commit();
	}
	co_await nextFrame();
}

Routine LoadActivityInfoResponse::responseSuccess() {
	co_await openTransaction();
	if (openTransactionSuccess) {
		// These replace some of the existing ones.
		const std::vector<Reward> rewards = std::exchange(data.rewards, {});
		const std::vector<RewardDetail> details = std::exchange(data.rewardDetails, {});
		Writes writes;
		writes.add(DaoManager::clearActivityData); // the league schedule too: the refresh of the player brings it back
		writes.load(data);
		writes.add([&] { DaoManager::rewardDao->insertForce(rewards); });
		writes.add([&] { DaoManager::rewardDetailDao->insertForce(details); });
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
