#include "game/net/responses/Rewards.h"

#include "game/data/database/DaoManager.h"
#include "game/data/shop/QiutanActivityRewardDao.h"

// The same activity's offer stays as it is stored: what was bought of it comes with the change of the player's data.
engine::Routine LoadQiutanShopResponse::responseSuccess() {
	if (DaoManager::qiutanActivityRewardDao->getCurrentActivityId() != data.activityId) {
		DaoManager::qiutanActivityRewardDao->clear();
		co_await engine::nextFrame();
		DaoManager::qiutanActivityRewardDao->insert(data.qiutanActivityRewards);
		co_await engine::nextFrame();
	}
	co_await VHResponse::responseSuccess();
}
