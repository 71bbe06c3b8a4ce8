#include "game/net/responses/Rewards.h"

#include "game/data/shop/QiutanActivityRewardDao.h"

// Offers of the same activity stay as they are stored, since purchases are marked there. The change comes first: if it
// finds the player's data out of date, reloading that removes the offers.
engine::Routine LoadQiutanShopResponse::responseSuccess() {
	co_await VHResponse::responseSuccess();
	if (DaoManager::qiutanActivityRewardDao->getCurrentActivityId() == data.activityId) co_return;
	DaoManager::qiutanActivityRewardDao->clear();
	DaoManager::qiutanActivityRewardDao->insert(data.qiutanActivityRewards);
}
