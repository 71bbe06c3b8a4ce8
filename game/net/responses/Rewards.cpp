#include "game/net/responses/Rewards.h"

#include "game/data/shop/QiutanActivityRewardDao.h"

// The same activity's offers stay as they are stored: what was bought of them is marked there. The change comes first,
// as it may find that the player's data are old: loading them anew takes the offers away.
engine::Routine LoadQiutanShopResponse::responseSuccess() {
	co_await VHResponse::responseSuccess();
	if (DaoManager::qiutanActivityRewardDao->getCurrentActivityId() == data.activityId) co_return;
	DaoManager::qiutanActivityRewardDao->clear();
	DaoManager::qiutanActivityRewardDao->insert(data.qiutanActivityRewards);
}
