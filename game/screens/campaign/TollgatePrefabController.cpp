#include "game/screens/campaign/TollgatePrefabController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"

void TollgatePrefabController::init(const LegendTollgateView& tollgate, bool isCurrent) {
	this->tollgate = tollgate;
	nameLabel->setText(tollgate.localizedName());
	icon->setSprite(tollgate.icon);
	iconBg->setSprite(tollgate.iconBg);
	icon->gray = iconBg->gray = tollgate.locked;
	hard->setActive(tollgate.hard);
	starPlaces->setActive(!tollgate.locked);
	for (int i = 0; i < int(stars.size()); ++i) stars[std::size_t(i)]->setActive(i < tollgate.starLevel);
	currentMark->setActive(isCurrent);
	button->setUsable(!tollgate.locked);
}

void TollgatePrefabController::clickTollgate() {
	SceneParameters::DETAIL_TOLLGATE_ID = tollgate.id;
	SceneParameters::PVE_CHAPTER_ID = tollgate.chapterId;
	MainController::instance().popView(VHConstanString::VIEW_TOLLGATE_DETAILS);
}
