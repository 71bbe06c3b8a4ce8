#include "game/screens/activities/WelfareView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/shop/UserWelfareDao.h"
#include "game/data/shop/WelfareConfigDao.h"
#include "game/net/Net.h"

#include <algorithm>
#include <string>

void WelfareView::refreshView() {
	_initBuyButton();
	_initCounts();
	for (const UserWelfare& present : DaoManager::userWelfareDao->listAll()) {
		auto& cell = Layout::create<WelfareCell>("Prefabs/welfareCell", &table->node());
		cell.init(present);
		cell.receiveHandler.add({this, &WelfareView::_doReceive});
	}
}

void WelfareView::_initBuyButton() {
	const bool bought = currentPlayer().buyedFund;
	buyBtn->setActive(true);
	buyBtn->setUsable(!bought);
	buyBtnLabel->setText(interfaceText(bought ? "fund.alreadyBuy" : "fund.iWantBuy"));
}

void WelfareView::_initCounts() {
	std::int64_t rest = std::min<std::int64_t>(growthFund.totalCount, 9999);
	for (std::size_t i = counts.size(); i-- > 0; rest /= 10) {
		counts[i]->setActive(true);
		counts[i]->setSprite("num_" + std::to_string(rest % 10));
	}
}

void WelfareView::_doReceive(FundStepCell& cell) {
	const auto& present = static_cast<WelfareCell&>(cell);
	const std::int32_t vipLevel = present.welfareConfig.vipLevel;
	if (currentPlayer().vipLevel < vipLevel) return offerRecharge(interfaceText("fund.msg.vipNotEnough", vipLevel));
	const std::string id = std::to_string(present.userWelfare.id);
	start("receive", finish({Net::URL_WELFARE_RECEIVE_REWARD, {{"userWelfareId", id}}}));
}

void WelfareCell::init(const UserWelfare& present) {
	userWelfare = present;
	welfareConfig = DaoManager::welfareConfigDao->getById(present.welfareId).value_or(WelfareConfig{});
	descLabel->setText(interfaceText("fund.receiveCondition", welfareConfig.buyCount));
	vipLimitObj->setActive(welfareConfig.vipLevel > 0);
	vipLimitLabel->setText("VIP" + std::to_string(welfareConfig.vipLevel));
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(welfareConfig.rewardId);
	if (!rewards.empty()) rewardCell->initCell(rewards.front());
	_changeReceivedBtn(present.isCanReceiveStatus(), present.received);
}
