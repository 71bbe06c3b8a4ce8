#include "game/screens/shop/HonorShopItemCells.h"

#include "engine/core/Text.h"
#include "game/app/MainController.h"
#include "game/app/display/KapaiUtil.h"
#include "game/app/display/PositionUtil.h"
#include "game/data/shop/PropDao.h"
#include "game/data/squad/FootballerCardDao.h"

namespace {

FootballerCard cardOf(const HonorShopItem& item) {
	return DaoManager::footballerCardDao->getById(item.linkId).value_or(FootballerCard());
}

} // namespace

void BaseHonorShopItemCell::init(const HonorShopItem& item) {
	honorShopItem = item;
	initView();
}

void BaseHonorShopItemCell::initView() {
	showName(honorShopItem.localizedItemName());
	price->show("honorPoint", honorShopItem.price);
}

void BaseHonorShopItemCell::clickDetail() {
	MainController::instance().showDescription(honorShopItem.localizedItemName(), interfaceText("common.item.tip.desc"),
		honorShopItem.localizedDes(), detailPicture);
}

void HonorShopPropCell::initView() {
	BaseHonorShopItemCell::initView();
	const auto prop = DaoManager::propDao->getById(honorShopItem.linkId);
	picture->setSprite("prop_" + std::to_string(prop ? prop->iconId : honorShopItem.linkId));
	detailPicture = picture->sprite();
	countLabel->setText(std::to_string(honorShopItem.count));
}

void HonorShopSpallCell::initView() {
	BaseHonorShopItemCell::initView();
	countLabel->setText(std::to_string(honorShopItem.count));
	const bool isWild = honorShopItem.type == HonorShopItem::TYPE_OMNIPOTENT_SPALL;
	head->setActive(!isWild);
	if (!isWild) head->show(honorShopItem.linkId, cardOf(honorShopItem).qualityType);
	cover->setSprite(isWild ? "common_spall_small" : "spall_small");
	detailPicture = isWild ? cover->sprite() : KapaiUtil::loadSmallKapai(honorShopItem.linkId);
	cover->useNaturalSize();
	if (isWild) cover->node().setPosition(head->node().position());
}

void HonorShopFootballerCell::initView() {
	BaseHonorShopItemCell::initView();
	const FootballerCard card = cardOf(honorShopItem);
	detailPicture = KapaiUtil::loadSmallKapai(card.id);
	const std::string position = engine::toUpper(card.position);
	showName(card.localizedName());
	head->show(card.id, card.qualityType);
	positionLabel->setText(position);
	positionPlate->color = PositionUtil::getQualityColor(position);
	quality->setSprite("quality_small_" + engine::toUpper(card.qualityType));
}
