#include "game/screens/club/BusinessController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/RedPointUtil.h"
#include "game/data/club/BusinessDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

void BusinessController::initView() {
	const auto tunables = DaoManager::gameDataDao->getGameData();
	const std::int32_t level = currentPlayer().businessLevel, highest = tunables ? tunables->maxBusinessLevel : 0;
	levelLabel->setText(std::to_string(level) + "/" + std::to_string(highest));
	upgradeButton->setUsable(level < highest);
	consortiumBadge->setActive(RedPointUtil::showConsortiumRedPoint());
	auctionBadge->setActive(RedPointUtil::showAuctionRedPoint());
	showPrice();
}

void BusinessController::showPrice() {
	const auto business = DaoManager::businessDao->getCurrentBusiness(currentPlayer().businessLevel);
	const bool grows = business && business->needCoin > 0;
	upgradeCost->setActive(grows);
	if (grows) upgradeCost->show("gameCoin", business->needCoin);
}

void BusinessController::clickConsortium() {
	MainController::instance().popView(VHConstanString::VIEW_CONSORTIUM_REWARD, {this, &BusinessController::initView});
}

void BusinessController::clickFans() {
	MainController::instance().popView(VHConstanString::VIEW_FANS);
}

void BusinessController::clickAuction() {
	MainController::instance().popView(VHConstanString::VIEW_AUCTION, {this, &BusinessController::initView});
}

Routine BusinessController::upgradeBusiness() {
	Answer<VhDataChangeResponse> upgraded(Net::URL_UPGRADE_BUSINESS);
	co_await upgraded;
	if (!upgraded->success) co_return;
	MainController::instance().showToastMessage(upgraded->message);
	initView();
	engine::Touch::current().expectFirstLook(); // the next level costs far more
}
