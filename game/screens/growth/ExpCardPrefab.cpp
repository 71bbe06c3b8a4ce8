#include "game/screens/growth/ExpCardPrefab.h"

void ExpCardPrefab::initCell() {
	face->show(*userFootballer);
	qualitySprite->setSprite("quality_small_" + userFootballer->qualityType);
	nameLabel->setText(userFootballer->localizedName());
	selectedObject->setActive(userFootballer->selected);
}
