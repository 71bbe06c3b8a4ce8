#include "game/screens/campaign/MatchController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/FingerHint.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/UserDao.h"

void MatchController::onStart() {
	MusicManager::Instance().changeToPVEBGM();
	const auto user = DaoManager::userDao->currentUser();
	const auto data = DaoManager::gameDataDao->getGameData();
	const auto draw = [](Button& button, Label& label, bool locked) {
		setUnlockTollgate(*button.get<Sprite>(), button, label, locked);
		button.node().findBelow("text")->setActive(!locked); // the lock's text takes its place
	};
	draw(*eliteButton, *eliteLock, !DaoManager::userLegendTollgateDao->checkUnlockEliteTollgate());
	if (user && data) {
		expLock->setText(interfaceText("match.level.lock", data->pveExpUnlockLevel));
		coinLock->setText(interfaceText("match.level.lock", data->pveGoldUnlockLevel));
		draw(*expButton, *expLock, user->level < data->pveExpUnlockLevel);
		draw(*coinButton, *coinLock, user->level < data->pveGoldUnlockLevel);
	}
	start("finger", showFinger());
}

Routine MatchController::showFinger() {
	co_await nextFrame();
	finger->setActive(needsFinger());
}

void MatchController::setUnlockTollgate(Widget& sprite, TouchArea& collider, Label& label, bool locked) {
	sprite.setAlpha(locked ? 0.3f : 1);
	collider.setEnabled(!locked);
	label.setActive(locked);
}

void MatchController::gotoLegendMatch() {
	MainController::instance().gotoView(VHConstanString::VIEW_LEGEND_MATCH);
}

void MatchController::gotoEliteMatch() {
	SceneParameters::PVE_ELITE_TOLLGATE_ID = 0;
	MainController::instance().gotoView(VHConstanString::VIEW_ELITE_TOLLGATE);
}

void MatchController::gotoExpMatch() {
	MainController::instance().gotoView(VHConstanString::VIEW_EXP_TOLLGATE);
}

void MatchController::gotoCoinMatch() {
	MainController::instance().gotoView(VHConstanString::VIEW_COIN_TOLLGATE);
}

void MatchController::gotoPvp() {
	MainController::instance().gotoView(VHConstanString::VIEW_PVP);
}
