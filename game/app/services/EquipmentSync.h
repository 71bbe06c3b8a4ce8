#pragma once

#include "game/app/BaseView.h"
#include "game/app/MainController.h"
#include "game/app/ScreenRoles.h"

// For whoever has just opened the equipment screen: what the player changes there is sent when it closes.
inline void syncEquipmentsOnClose() {
	BaseView* const view = MainController::instance().currentView();
	if (auto* equipment = dynamic_cast<EquipmentScreen*>(view))
		view->_closeHandler.add({view, "sync", [equipment] { equipment->syncFootballerEquipments(); }});
}
