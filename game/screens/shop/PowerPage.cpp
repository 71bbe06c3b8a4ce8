#include "game/screens/shop/PowerPage.h"

#include "game/app/display/ColorUtils.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/texts/LocalizationUtil.h"

#include <algorithm>

void PowerPage::load(bool isPvePower) {
	this->isPvePower = isPvePower;
	prop = DaoManager::propDao->getById(isPvePower ? Prop::PVE_PROP_ID : Prop::PVP_PROP_ID).value_or(Prop());
}

void PowerPage::showDrink() {
	const auto userProp = DaoManager::userPropDao->getUserPropByPropId(prop.id);
	owned = userProp ? userProp->count : 0;
	todayBuyedTimes = userProp ? userProp->getTodayBuyedTimes() : 0;

	const std::int32_t allowed = currentAllowances().getPropBuyCountByType(prop.type);
	remainBuyTimes = allowed - std::clamp(todayBuyedTimes, 0, std::max(allowed, 0));

	icon->setSprite("prop_" + std::to_string(prop.iconId));
	count->setText(std::to_string(owned));
	count->color = owned != 0 ? ColorUtils::colorGreen : ColorUtils::colorRed;
	vipBuyTimesLabel->setText(interfaceText("buy.power.remain.times", currentPlayer().vipLevel, remainBuyTimes));
}

std::string PowerPage::powerName() const {
	return isPvePower ? LocalizationUtil::PVE_POWER : LocalizationUtil::PVP_POWER;
}
