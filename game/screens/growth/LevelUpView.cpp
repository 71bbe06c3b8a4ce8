#include "game/screens/growth/LevelUpView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/KapaiUtil.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerDao.h"

void LevelUpView::showFootballer() {
	auto& target = updateUserFootballerWithCard;
	target = DaoManager::userFootballerDao->getUserFootballerWithCardById(SceneParameters::UPDATE_FOOTBALLER_ID);
	attributeTip->userFootballer = target;
	attributeTip->initView();
	footballerTitle->initTitleUfbwc(target ? &*target : nullptr);
	emptyObject->setActive(!target);
	kapaiBgSprite->setSprite("kapai_bg_" + (target ? target->qualityType : "NULL"));
	kapaiSprite->setSprite(target ? KapaiUtil::loadBigKapai(target->footballerCardId) : "");
}

bool LevelUpView::isAtTeamLimit() const {
	return updateUserFootballerWithCard->level >= footballerLevelLimit(currentPlayer().level);
}

void LevelUpView::showLevelLimit() {
	const auto next =
		DaoManager::teamLevelDao->getFirstByFootballerLevelLimit(std::int32_t(updateUserFootballerWithCard->level) + 1);
	MainController::instance().showAlert(
		next ? interfaceText("upgrade.levelLimitTip", next->level) : interfaceText("upgrade.partener.maxLevel"));
}

Routine LevelUpView::finish(Answer<VhDataChangeResponse> raised) {
	const std::int32_t preCapacity = currentPlayer().totalFightCapacity;
	co_await raised;
	MainController& main = MainController::instance();
	if (!raised->success) {
		if (!raised->message.empty()) main.showAlert(raised->message);
		co_return;
	}
	skeletonAnimation->reset();
	skeletonAnimation->set(0, "animation", false);
	initView();
	const std::int32_t finalCapacity = raised->data->user->totalFightCapacity;
	if (finalCapacity != preCapacity) main.showFightCapacityChangeAnimation(preCapacity, finalCapacity);
}

void LevelUpView::toSelectUpdateCard() {
	MainController::instance().popView(VHConstanString::VIEW_SELECT_UPDATE_FOOTBALLER, {this, &LevelUpView::chosen});
}

// Choosing the same footballer again keeps everything as it was.
void LevelUpView::chosen() {
	const auto& target = updateUserFootballerWithCard;
	SceneParameters::UPDATE_FOOTBALLER_ID == (target ? target->ufbId : 0) ? refreshAfterReload() : initView();
}

// Whoever waits for this screen to close now waits for the other one.
void LevelUpView::switchTo(const std::string& viewName) {
	MainController& main = MainController::instance();
	if (!main.mayOpen(viewName)) return;
	const Handlers<> closed = _closeHandler;
	_clickClose();
	if (main.popView(viewName)) main.currentView()->_closeHandler = closed;
}
