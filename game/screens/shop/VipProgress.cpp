#include "game/screens/shop/VipProgress.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"

#include <algorithm>

void VipProgress::refresh() {
	const User user = currentPlayer();
	const VipConfig next = DaoManager::vipConfigDao->nextLevel(user.vipLevel).value_or(VipConfig());
	currentVipLabel->setText(std::to_string(user.vipLevel));
	nextVipLabel->setText(std::to_string(next.level));
	needCashLabel->setText(
		interfaceText("recharge.tip6", std::max<std::int64_t>(0, next.needCash - user.rechargeCount)));
	progressBar->setValue(next.needCash > 0 ? float(user.rechargeCount) / float(next.needCash) : 1);
	progressLabel->setText(std::to_string(user.rechargeCount) + "/" + std::to_string(next.needCash));
}
