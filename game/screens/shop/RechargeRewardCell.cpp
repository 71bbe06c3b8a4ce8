#include "game/screens/shop/RechargeRewardCell.h"

void RechargeRewardCell::initCell() {
	const std::string vip = "VIP" + std::to_string(info.level);
	packTitle->setText(vip + interfaceText("recharge.giftPackage"));
	rightsTitle->setText(vip + interfaceText("recharge.vipRight.pos"));
	description->setText(info.localizedDesc());
	discountBadge->setActive(currentDiscount.has_value());
	buyButton->setUsable(!info.lockReward && !info.buyReward);
	priceIcon->setActive(!info.buyReward);
	const std::string roomForIcon(6, ' ');
	priceLabel->setText(info.buyReward ? interfaceText("common.alreadyBuy") : roomForIcon + std::to_string(price()));
	rewards->show(info.rewardId);
}
