#include "game/screens/shop/QiutanShopCell.h"

#include "game/data/reward/RewardDetailDao.h"

void QiutanShopCell::init(const QiutanActivityReward& offer) {
	qiutanActivityReward = offer;
	const QiutanReward reward = offer.qiutanReward.value_or(QiutanReward());
	const auto items = DaoManager::rewardDetailDao->listByRewardId(reward.rewardId);
	content->setActive(!items.empty());
	if (items.empty()) return;
	initCell(items.front());
	price->show("soul", reward.soul);
	price->setActive(!offer.buyed);
	boughtMark->setActive(offer.buyed);
}

void QiutanShopCell::onSelectFootballer() {
	selectHandler(*this);
	clickDetail();
}
