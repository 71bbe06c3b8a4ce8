#include "game/screens/campaign/FixedTollgatesView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/UserLegendTollgateDao.h"

void FixedTollgateCell::show() {
	const auto own = tollgate();
	unlock = own && DaoManager::userLegendTollgateDao->getByTollgateId(own->id);
	if (own) {
		nameLabel->setText(own->localizedName());
		levelLabel->setText(interfaceText("match.level", own->requiredLevel));
	}
	changeColors(unlock ? normalColor : lockedColor);
	chain->setActive(!unlock);
}

void FixedTollgateCell::changeColors(Color color) {
	nameLabel->color = levelLabel->color = color;
	for (const auto& widget : tinted) widget->color = color;
}

void FixedTollgatesView::onStart() {
	MusicManager::Instance().changeToPVEBGM();
}

void FixedTollgatesView::_autoRefreshWalletInfoController() {
	for (FixedTollgateCell* cell : node().getAllBelow<FixedTollgateCell>()) cell->show();
}

void FixedTollgatesView::click(const FixedTollgateCell& cell) {
	MainController& main = MainController::instance();
	const auto tollgate = cell.tollgate();
	if (!tollgate) return;
	if (!cell.unlock) return main.showToastMessage(interfaceText("expTg.unlock", tollgate->requiredLevel));
	SceneParameters::DETAIL_TOLLGATE_ID = tollgate->id;
	main.popView(VHConstanString::VIEW_TOLLGATE_DETAILS);
}
