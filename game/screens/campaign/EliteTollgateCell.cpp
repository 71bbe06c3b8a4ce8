#include "game/screens/campaign/EliteTollgateCell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/UserLegendTollgateDao.h"

void EliteTollgateCell::init(const LegendTollgate& tollgate) {
	this->tollgate = tollgate;
	initCell();
}

void EliteTollgateCell::initCell() {
	const auto reached = DaoManager::userLegendTollgateDao->getByTollgateId(tollgate.id);
	const bool playable = reached && reached->enabled;
	nameLabel->setText(tollgate.localizedName());
	sprite->setSprite(reached ? "tollgate" : "tollgate_lock");
	sprite->gray = reached && !playable;
	icon->setActive(reached.has_value());
	iconBg->setActive(reached.has_value());
	icon->setSprite(tollgate.icon);
	iconBg->setSprite(tollgate.iconBg);
	icon->gray = iconBg->gray = !playable;
	starPlaces->setActive(playable);
	for (int i = 0; i < int(stars.size()); ++i) stars[std::size_t(i)]->setActive(playable && i < reached->starLevel);
}

void EliteTollgateCell::clickTollgate() {
	MainController& main = MainController::instance();
	const auto reached = DaoManager::userLegendTollgateDao->getByTollgateId(tollgate.id);
	if (!reached) return main.showToastMessage(interfaceText("expTg.unlock", tollgate.requiredLevel));
	if (!reached->enabled) return main.showToastMessage(interfaceText("elite.tollgate.not.pass"));
	SceneParameters::DETAIL_TOLLGATE_ID = tollgate.id;
	main.popView(VHConstanString::VIEW_TOLLGATE_DETAILS);
}
