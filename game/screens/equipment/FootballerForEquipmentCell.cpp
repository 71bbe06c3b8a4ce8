#include "game/screens/equipment/FootballerForEquipmentCell.h"

#include "game/app/display/ShirtName.h"
#include "game/data/squad/UserFootballer4Equipment.h"

void FootballerForEquipmentCell::initCell(const UserFootballer4Equipment& userFootballer, bool hasBetter) {
	const FootballerCard& card = *userFootballer.footballerCard;
	footballerId = userFootballer.id;
	face->show(card, userFootballer.level, userFootballer.evolveTimes);
	qualitySprite->setSprite("quality_small_" + card.qualityType);
	nameLabel->setText(shirtName(card.localizedName()));
	selectedObject->setActive(userFootballer.selected);
	redPoint->setActive(hasBetter);
}
