#include "game/screens/shop/CashShopPropCell.h"

#include "game/app/MainController.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/display/KapaiUtil.h"
#include "game/data/rules/ShopPrice.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserCashShopItemDao.h"
#include "game/data/squad/FootballerCardDao.h"

void CashShopPropCell::init(const CashShopItem& article) {
	item = article;
	nameLabel->setText(item.getItemName());
	cardBgSprite->setActive(item.isFootballer());
	if (item.isFootballer()) {
		const FootballerCard card = DaoManager::footballerCardDao->getById(item.linkId).value_or(FootballerCard());
		descLabel->setText(card.localizedCardTip());
		cardBgSprite->color = ColorUtils::loadTeamFormationColor(card.qualityType);
		picture->setSprite(KapaiUtil::loadSmallKapai(card.id));
	} else {
		const Prop prop = DaoManager::propDao->getById(item.linkId).value_or(Prop());
		descLabel->setText(prop.localizedDes());
		picture->setSprite("prop_" + std::to_string(prop.iconId));
	}
	initPrice();
	showLimit();
}

void CashShopPropCell::initPrice() {
	const auto bought = DaoManager::userCashShopItemDao->getByCashShopItemId(item.id);
	const auto cost = priceInShop(item, bought ? bought->todayAmount + 1 : 1);
	price->setActive(cost.has_value());
	price->show(item.isGoldCostType() ? "gameCoin" : "cashCoin", cost.value_or(0));
}

void CashShopPropCell::showLimit() {
	limitBadge->setActive(item.isPerdayLimitType() || item.isTotalLimitType());
	limitLabel->setText(interfaceText(item.isPerdayLimitType() ? "cashShop.buy.daily.limit" : "cashShop.buy.limit"));
}

void CashShopPropCell::clickDetail() {
	MainController::instance().showDescription(
		item.getItemName(), interfaceText("common.item.tip.desc"), descLabel->text(), picture->sprite());
}
