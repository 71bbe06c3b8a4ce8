#include "game/screens/activities/GrowthFundView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/shop/GrowthFundDetailDao.h"
#include "game/data/shop/UserGrowthFundDetailDao.h"
#include "game/net/Net.h"

#include <string>

void GrowthFundView::refreshView() {
	const bool bought = currentPlayer().buyedFund;
	const auto vip = DaoManager::vipConfigDao->limitByOpenBuyFund();
	canBuyVipLevel = vip ? vip->level : 0;
	buyCountLabel->setText(interfaceText("fund.msg.totalBuy", growthFund.totalCount));
	priceLabel->setText(std::to_string(growthFund.price));
	notBuyVipLabel->setText(interfaceText("fund.msg.vipLimit", canBuyVipLevel));
	buyedReceivedCashLabel->setText(std::to_string(DaoManager::userGrowthFundDetailDao->totalCash(true)));
	buyedUnreceivedCashLabel->setText(std::to_string(DaoManager::userGrowthFundDetailDao->totalCash(false)));
	buyedObj->setActive(bought);
	notBuyObj->setActive(!bought);
	for (const UserGrowthFundDetail& step : DaoManager::userGrowthFundDetailDao->listAll()) {
		auto& cell = Layout::create<GrowthFundCell>("Prefabs/growthFundCell", &table->node());
		cell.init(step);
		cell.receiveHandler.add({this, &GrowthFundView::_doReceive});
	}
}

void GrowthFundView::buyFund() {
	const User user = currentPlayer();
	const auto vip = DaoManager::vipConfigDao->getByLevel(user.vipLevel);
	if (!vip || !vip->openBuyFund)
		offerRecharge(interfaceText("fund.msg.vipNotEnough", canBuyVipLevel));
	else if (user.cashCoin < growthFund.price)
		offerRecharge(interfaceText("common.notEnoughCash"));
	else
		start("buyFund", finish(Answer<VhDataChangeResponse>(Net::URL_BUY_FUND)));
}

void GrowthFundView::_doReceive(FundStepCell& cell) {
	const std::int64_t id = static_cast<GrowthFundCell&>(cell).userDetail.id;
	start("receive", finish({Net::URL_FUND_RECEIVE_REWARD, {{"userGrowthFundDetailId", std::to_string(id)}}}));
}

void GrowthFundCell::init(const UserGrowthFundDetail& step) {
	userDetail = step;
	if (const auto detail = DaoManager::growthFundDetailDao->getById(step.growthFundDetailId)) {
		levelLabel->setText(interfaceText("fund.level", detail->requiredLevel));
		descLabel->setText(interfaceText("fund.requiredLevel", detail->requiredLevel));
		cashLabel->setText(std::to_string(detail->rewardCashCoin));
	}
	_changeReceivedBtn(step.isCanReceiveStatus(), step.received);
}
