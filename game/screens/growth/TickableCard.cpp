#include "game/screens/growth/TickableCard.h"

#include "game/app/display/ShirtName.h"
#include "game/data/squad/UserFootballerWithCard.h"

void TickableCard::show(const UserFootballerWithCard& footballer, bool selected) {
	id = footballer.ufbId;
	face->show(footballer);
	qualitySprite->setSprite("quality_small_" + footballer.qualityType);
	showName(*nameLabel, footballer.localizedName());
	selectedObject->setActive(selected);
}
