#include "game/screens/activities/ActivityEquipmentCells.h"

#include "game/app/MainController.h"
#include "game/data/activity/ActivityDetailsDao.h"
#include "game/data/equipment/EquipmentDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/rules/ActivitySigning.h"

#include <string>

void ActivityEquipmentSignCell::init(std::int64_t day, std::int64_t currentDay, bool hasSign) {
	dayNumber = day;
	const bool missed = day <= currentDay && !hasSign;
	dayNumberLabel->setText(interfaceText("activity.sign.day", day));
	dayNumberLabel->color = missed ? Color{1, 1, 1, 1} : Color::hex(0xBAA662);
	highLineObject->setActive(day == currentDay);
	signedObject->setActive(day <= currentDay && hasSign);
	patchObject->setActive(missed);
	price->show("cashCoin", ActivitySigning::PATCH_SIGN_COST);
	bgSprite->setSprite(missed ? "sign_unlogined" : "sign_cell_bg");
}

void ActivityEquipmentRewardCell::init(const UserActivityDetails& offer) {
	userActivityDetails = offer;
	activityDetails = DaoManager::activityDetailsDao->getById(offer.activityDetailsId);
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(offer.rewardId);
	if (!rewards.empty()) equipment = DaoManager::equipmentDao->getById(std::int32_t(rewards.front().linkId));
	titleLabel->setText(interfaceText("activity.equip.login.buy", offer.target));
	const bool complete = activityDetails && equipment;
	imageSprite->setSprite(complete ? "zhuangbei_" + std::to_string(equipment->id) : "");
	nameLabel->setText(complete ? equipment->localizedName() : "");
	priceObject->setActive(complete);
	priceLabel->setText(complete ? std::to_string(activityDetails->cashPrice) : "");
	receivedButton->setActive(complete && offer.received);
	buyButton->setActive(complete && offer.finished && !offer.received);
	undoButton->setActive(complete && !offer.finished && !offer.received);
}

void ActivityEquipmentRewardCell::clickEquipment() {
	if (equipment)
		MainController::instance().showDescription(equipment->localizedName(), interfaceText("common.item.tip.desc"),
			equipment->localizedDesc(), imageSprite->sprite());
}
