#include "game/screens/formation/TeamOperationController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/net/SyncUtil.h"

void TeamOperationController::goToFootballerList() {
	MainController::instance().popView(VHConstanString::VIEW_FOOTBALLER_LIST);
}

void TeamOperationController::showTeamFormationView() {
	SceneParameters::FORMATION_YUANFEN = false;
	MainController::instance().popView(
		VHConstanString::VIEW_TEAM_FORMATION, {this, &TeamOperationController::_showFormationFinished});
}

void TeamOperationController::showPropListView() {
	MainController::instance().popView(VHConstanString::VIEW_PROP_LIST);
}

void TeamOperationController::_showFormationFinished() {
	SyncUtil::syncTeamFormation();
}
