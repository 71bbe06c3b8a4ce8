#include "game/tutorial/scripts/OpenTollgate.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"

bool openTollgate(const std::string& viewName, std::optional<std::int64_t> tollgateId) {
	MainController& main = MainController::instance();
	const std::string open = main.currentView() ? main.currentView()->viewName : "";
	if (open == VHConstanString::VIEW_TOLLGATE_DETAILS) return true;
	if (!tollgateId) return false;
	if (open != viewName && !main.gotoView(viewName, VHConstanString::VIEW_WELCOME)) return false;
	SceneParameters::DETAIL_TOLLGATE_ID = *tollgateId;
	return main.popView(VHConstanString::VIEW_TOLLGATE_DETAILS);
}
