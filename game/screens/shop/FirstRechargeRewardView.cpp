#include "game/screens/shop/FirstRechargeRewardView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/shop/FirstRechargeRewardDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include "engine/core/Log.h"

#include <algorithm>

namespace {

std::int64_t present() {
	return DaoManager::firstRechargeRewardDao->find().value_or(FirstRechargeReward()).rewardId;
}

} // namespace

void FirstRechargeRewardView::initView() {
	const User user = currentPlayer();
	button->setUsable(!user.receiveFirstRechargeReward);
	buttonLabel->setText(interfaceText(user.receiveFirstRechargeReward ? "common.alreadyReceived"
			: user.isRecharged()                                       ? "common.receive"
																	   : "common.toRecharge"));
	auto details = DaoManager::rewardDetailDao->listByRewardId(present());
	std::ranges::stable_partition(
		details, [](const RewardDetail& detail) { return detail.type == RewardType::FOOTBALLER; });
	for (std::size_t i = 0; i < rewards.size(); ++i) {
		rewards[i]->setActive(i < details.size());
		if (i < details.size()) rewards[i]->initCell(details[i]);
	}
}

Routine FirstRechargeRewardView::clickButton() {
	MainController& main = MainController::instance();
	if (!currentPlayer().isRecharged()) {
		main.popView(VHConstanString::VIEW_RECHARGE, {this, &FirstRechargeRewardView::initView});
		co_return;
	}
	Answer<VhDataChangeResponse> received(Net::URL_RECEIVE_FIRST_RECHARGE_REWARD);
	co_await received;
	if (!received->success) co_return engine::logWarning("receive first recharge reward failed : " + received->message);
	main.showRewardAnimation(present(), 0);
	initView();
}
