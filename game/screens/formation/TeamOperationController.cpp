#include "game/screens/formation/TeamOperationController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"

void TeamOperationController::goToFootballerList() {
	MainController::instance().popView(VHConstanString::VIEW_FOOTBALLER_LIST);
}

void TeamOperationController::showTeamFormationView() {
	MainController::instance().popView(VHConstanString::VIEW_TEAM_FORMATION);
}

void TeamOperationController::showPropListView() {
	MainController::instance().popView(VHConstanString::VIEW_PROP_LIST);
}
