#include "game/data/App.h"

#include "game/data/device/AccountDao.h"
#include "game/data/device/ChannelUtil.h"

App App::sharedApp;

void App::changeEndlessRedPoint(const EndlessRedPointResult& result) {
	sharedApp.showEndlessRankRedPoint = result.rankReward;
}

std::string App::getChannelPlusUserId() {
	const auto account = DaoManager::accountDao->getAccount();
	return ChannelUtil::getChannelId() + "_" + (account ? account->userId : "");
}
